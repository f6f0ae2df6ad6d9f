namespace Stage.Bot;

/// <summary>One play for the bot to make. The same request always gives the same play.</summary>
sealed record PlayRequest(string Level, int Seed, SkillKind Skill = SkillKind.Greedy, bool IsLogged = false, bool UsesTools = false)
{
    /// <summary>The moves to play with; null for the level's own.</summary>
    public int? Moves { get; init; }

    /// <summary>Leaves a won level at once, which saves time when only the outcome matters.</summary>
    public bool SkipsFinale { get; init; }

    /// <summary>Whether the level check has non-fatal findings, which the board may report too.</summary>
    public bool HasKnownMistakes { get; init; }

    /// <summary>Follows the level's tutorials. Where they fix the level's seed, the request's only breaks the bot's ties.</summary>
    public bool FollowsLessons { get; init; }
}
