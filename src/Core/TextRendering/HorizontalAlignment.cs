namespace Modules.TextRendering;

/// <summary>The horizontal alignment of a <see cref="TextLabel"/> to its origin, or in the rectangle that it is fitted into.</summary>
public enum HorizontalAlignment
{
    Center = 0,
    Left = 1,
    Right = 2,
}
