namespace Stage.Bot;

/// <summary>One play for the bot to make. The same request always gives the same play.</summary>
sealed record PlayRequest(string Level, int Seed, SkillKind Skill = SkillKind.Greedy, bool IsLogged = false, bool UsesTools = false);
