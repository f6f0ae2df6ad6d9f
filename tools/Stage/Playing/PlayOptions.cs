namespace Stage;

/// <summary>The options for playing a script.</summary>
sealed record PlayOptions
{
    internal string Script { get; init; } = "";
    internal string Shots { get; init; } = ".";
    internal int ShotWidth { get; init; } = Engine.Drawing.Screen.Width;

    /// <summary>The file to record the sound to.</summary>
    internal string? Sound { get; init; }

    internal string? Profile { get; init; }
    internal string? Gallery { get; init; }
    internal bool HasCheats { get; init; }

    /// <summary>A story's name, and perhaps the scene, label or state at which it begins.</summary>
    internal string[] Story { get; init; } = [];

    internal string? Level { get; init; }
    internal int LevelSeed { get; init; }
}
