namespace Quenlith.Kit;

/// <summary>The font sizes of the game's text styles.</summary>
public static class TextSize
{
    /// <summary>The smallest that can be read in a half-size window.</summary>
    public const float Small = 34;
    public const float Caption = 38;
    public const float Body = 44;

    /// <summary>Buttons, switches and counters.</summary>
    public const float Large = 50;
    public const float Title = 64;

    /// <summary>The main number or word of a screen.</summary>
    public const float Display = 96;
}
