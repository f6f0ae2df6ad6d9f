using Stage.Bot;

namespace Stage.RandomLevels;

/// <summary>All plays of one random level.</summary>
sealed record LevelPlays(int Seed, bool MustBeWon, List<PlayResult> Results)
{
    /// <summary>Whether a level that passes the check has not been won yet.</summary>
    internal bool IsUnwon => MustBeWon && !Results.Exists(result => result.Outcome == Outcome.Won);
}
