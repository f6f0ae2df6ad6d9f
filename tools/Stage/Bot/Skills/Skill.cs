using Modules.Match3;

namespace Stage.Bot;

/// <summary>Chooses the bot's moves. It has its own random generator and never draws from the level's streams.</summary>
abstract class Skill(int seed)
{
    protected readonly System.Random random = new(seed);

    internal static Skill Create(SkillKind kind, int seed) => kind switch
    {
        SkillKind.Random => new RandomSkill(seed),
        SkillKind.Patient => new PatientSkill(seed),
        _ => new GreedySkill(seed),
    };

    /// <summary>The next move. A board at rest always has a possible one.</summary>
    internal abstract BotMove ChooseMove(Board board);

    /// <summary>Seconds after which to move again while the board is still busy; null to wait for its rest.</summary>
    internal virtual float? ChooseHaste() => null;

    /// <summary>Every possible move, without disturbing the hint.</summary>
    protected static List<MatchInfo> FindPossibleMoves(Board board)
    {
        List<MatchInfo> moves = [];
        board.MatchManager.Search.FindPossibleMoves(moves);
        return moves;
    }
}
