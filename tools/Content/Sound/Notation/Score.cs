using Content.Sound.Mixing;

namespace Content.Sound.Notation;

/// <summary>All that a description says about one sound.</summary>
public sealed class Score(string name)
{
    public string Name { get; } = name;

    /// <summary>The paths by which the game loads it.</summary>
    public List<string> Paths { get; } = [];

    /// <summary>The texts that it was read from: its own and those of its instruments.</summary>
    public List<string> Texts { get; } = [];

    /// <summary>Loudness of its loudest moment in LUFS, as <see cref="Loudness"/> measures it.</summary>
    public double Loudness { get; set; } = -20;

    /// <summary>Seconds that it lasts at least; music ends exactly there and begins again.</summary>
    public double Length { get; set; }

    public bool IsMusic { get; set; }
    public Room Room { get; } = new();
    public Dictionary<string, Part> Parts { get; } = [];
}
