namespace Engine.Tweens;

/// <summary>What a text tween shows for the characters that aren't typed yet. The numbers are stored.</summary>
public enum Scramble
{
    /// <summary>What the label showed before.</summary>
    None = 0,

    /// <summary>Letters of both cases and digits, at random.</summary>
    All = 1,
    Uppercase = 2,
    Lowercase = 3,
    Numerals = 4,

    /// <summary>Characters that the tween was given.</summary>
    Custom = 5,
}
