namespace Content.Sound.Notation;

/// <summary>How a single tone of an effect is played. Descriptions set the public fields by name.</summary>
public sealed class Cue
{
    /// <summary>The level in decibels, and the seconds until release.</summary>
    public double level;
    public double length = 3;
}
