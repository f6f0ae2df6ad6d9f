using System.Globalization;

namespace Modules.Match3.Cheats;

/// <summary>Changes the moves left. With none left, the level is lost.</summary>
public sealed class MoveCheat : IncreasableCheat
{
    public override string CommandName => CheatKeysNames.Moves;

    protected override CheatProcessResults Add(string value) => ChangeMovesBy(value, static (moves, number) => unchecked(moves + number));

    protected override CheatProcessResults Remove(string value) => ChangeMovesBy(value, static (moves, number) => moves - number);

    protected override CheatProcessResults Reset(string value) => ChangeMovesCount(static _ => 0);

    protected override CheatProcessResults Set(string value) => ChangeMovesBy(value, static (_, number) => number);

    static CheatProcessResults ChangeMovesBy(string value, Func<int, int, int> combine)
    {
        if (!int.TryParse(value, CultureInfo.InvariantCulture, out var number))
            return CheatProcessResults.CannotParseParameter;

        return number < 0 ? CheatProcessResults.WrongNumberSign : ChangeMovesCount(moves => combine(moves, number));
    }

    static CheatProcessResults ChangeMovesCount(Func<int, int> change)
    {
        if (LiveSession is not { } session || change(session.MovesLeft) is not (>= 0 and var moves))
            return CheatProcessResults.SomethingGoneWrong;

        session.MovesLeft = moves;
        if (moves == 0)
            session.LoseGame(forceLose: false);
        return CheatProcessResults.Ok;
    }
}
