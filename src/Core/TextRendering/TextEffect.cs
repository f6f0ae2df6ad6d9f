namespace Modules.TextRendering;

/// <summary>The extra copies of each glyph that a <see cref="TextLabel"/> draws behind it.</summary>
public enum TextEffect
{
    None = 0,
    Outline = 1,
    Shadow = 2,
    OutlineAndShadow = 3,
}
