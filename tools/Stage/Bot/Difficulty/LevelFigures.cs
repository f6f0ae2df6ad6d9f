namespace Stage.Bot;

/// <summary>The bot's results in one level with one skill.</summary>
/// <param name="MedianMovesLeft">Over the wins alone; null without any.</param>
sealed record LevelFigures(string Level, SkillKind Skill, int Plays, int Wins, double? MedianMovesLeft)
{
    internal double WinPercent => 100.0 * Wins / Plays;

    /// <summary>Sums up plays of the same level and skill.</summary>
    internal static LevelFigures Of(IReadOnlyList<PlayResult> plays)
    {
        var movesLeft = plays.Where(play => play.Outcome == Outcome.Won).Select(play => play.MovesLeft).Order().ToList();
        double? median = movesLeft.Count == 0 ? null : (movesLeft[(movesLeft.Count - 1) / 2] + movesLeft[movesLeft.Count / 2]) / 2.0;
        return new LevelFigures(plays[0].Request.Level, plays[0].Request.Skill, plays.Count, movesLeft.Count, median);
    }
}
