using Content.Sound.Mixing;

namespace Content.Sound.Notation;

/// <summary>A parsed sound file.</summary>
public sealed class Score(string name)
{
    public string Name { get; } = name;

    /// <summary>The paths by which the game loads it.</summary>
    public List<string> Paths { get; } = [];

    /// <summary>The texts that it was read from: its own and those of its instruments.</summary>
    public List<string> Texts { get; } = [];

    /// <summary>Loudness of its loudest moment in LUFS, as <see cref="Loudness"/> measures it.</summary>
    public double Loudness { get; set; } = -20;

    /// <summary>Its minimum length in seconds; music loops exactly there.</summary>
    public double Length { get; set; }

    public bool IsMusic { get; set; }

    /// <summary>Whether any pitch is heard in it, so that it is out of tune at another speed.</summary>
    public bool IsPitched { get; set; }
    public Room Room { get; } = new();
    public Dictionary<string, Part> Parts { get; } = [];
}
