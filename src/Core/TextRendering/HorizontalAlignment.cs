namespace Modules.TextRendering;

/// <summary>How the lines of a <see cref="TextLabel"/> lie to its origin, or in its rectangle when it fits in one.</summary>
public enum HorizontalAlignment
{
    Center = 0,
    Left = 1,
    Right = 2,
}
