using Modules.Match3;

namespace Stage.Bot;

/// <summary>
/// A greedy player who looks one move further, and also takes any other move now and then. With enough moves this brings about even what
/// needs several moves that seem worthless, so a level that it never wins can hardly be won.
/// </summary>
sealed class PatientSkill(int seed) : GreedySkill(seed)
{
    /// <summary>Differs from seed to seed: spreading layers call for a steady hand, and artifacts off their way for detours.</summary>
    readonly float anyMoveChance = seed % 4 * 0.12f;

    Foresight? foresight;

    /// <summary>More than any booster: what spreads unchecked fills the board in the end.</summary>
    protected override float StoppedSpreadWorth => 50;

    internal override BotMove ChooseMove(Board board)
    {
        if (random.NextSingle() < anyMoveChance && FindPossibleMoves(board) is { Count: > 0 } moves)
            return BotMove.Of(moves[random.Next(moves.Count)]);

        foresight = new Foresight(board, StoppedSpreadWorth);
        return base.ChooseMove(board);
    }

    protected override float WorthOfProspects(MatchInfo match) => foresight is { IsNeeded: true } ? foresight.WorthOf(match) : 0;
}
