namespace Modules.Match3.Cheats;

/// <summary>Wins or loses the level at once.</summary>
public sealed class LevelCheat : CheatBase
{
    public override string CommandName => CheatKeysNames.Level;

    public override CheatProcessResults Process(string? command, List<string> parameters)
    {
        commandParametersPair = null;
        if (command is null)
            return CheatProcessResults.WrongCommandCount;
        if (command is not (CheatCommandsNames.Win or CheatCommandsNames.Lose))
            return CheatProcessResults.UnknownCommand;
        if (parameters.Count > 0)
            return CheatProcessResults.WrongParametersCount;

        commandParametersPair = (command == CheatCommandsNames.Win ? Win : Lose, "");
        return base.Process(command, parameters);
    }

    static CheatProcessResults Win(string value)
    {
        if (LiveSession is not { Board: { } board } session)
            return CheatProcessResults.SomethingGoneWrong;

        board.TargetManager.LevelProgress = [];
        session.WinGame(isOutOfMoves: session.MovesLeft == 0);
        return CheatProcessResults.Ok;
    }

    static CheatProcessResults Lose(string value)
    {
        if (LiveSession is not { } session)
            return CheatProcessResults.SomethingGoneWrong;

        session.LoseGame(forceLose: false);
        return CheatProcessResults.Ok;
    }
}
