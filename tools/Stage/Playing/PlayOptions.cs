namespace Stage;

/// <summary>What a script is played with.</summary>
sealed record PlayOptions
{
    internal string Script { get; init; } = "";
    internal string Shots { get; init; } = ".";
    internal string? Profile { get; init; }
    internal string? Gallery { get; init; }
    internal string? Level { get; init; }
    internal int LevelSeed { get; init; }
}
