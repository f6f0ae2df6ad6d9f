namespace Modules.Story;

/// <summary>Which colours of a character a part of its figure takes. The "Character" effect knows the zones by these numbers.</summary>
public enum ColorZone
{
    /// <summary>Keeps the colours that it was drawn in.</summary>
    None = 0,
    Body = 1,
    Head = 2,
    Lips = 3,
    Hair = 4,

    /// <summary>Brows and stubble, which keep the colour of the roots.</summary>
    Roots = 5,
    Lashes = 6,
    Shades = 7,
}
