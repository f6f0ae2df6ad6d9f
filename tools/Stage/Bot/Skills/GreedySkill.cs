using Modules.Match3;

namespace Stage.Bot;

/// <summary>Takes the swap that is worth most right now, counting the matches at both of its cells. It knows nothing of pieces to come.</summary>
class GreedySkill(int seed) : Skill(seed)
{
    protected virtual float StoppedSpreadWorth => 3;

    internal override BotMove ChooseMove(Board board)
    {
        // Moves come by descending priority, so the first of each direction is the match that the swap will make.
        var worthByMove = new Dictionary<BotMove, float>();
        var values = new MatchValues(board, StoppedSpreadWorth);
        foreach (var match in FindPossibleMoves(board))
            if (BotMove.Of(match) is var move && !worthByMove.ContainsKey(move))
                worthByMove[move] = values.WorthOf(match) + WorthOfProspects(match);

        // Randomness only breaks ties.
        return worthByMove.MaxBy(entry => (entry.Value + worthByMove.GetValueOrDefault(Reversed(entry.Key)), random.Next())).Key;
    }

    /// <summary>What else speaks for a match, beyond its own worth.</summary>
    protected virtual float WorthOfProspects(MatchInfo match) => 0;

    static BotMove Reversed(BotMove move) => move with { From = move.To, To = move.From };
}
