namespace Modules.TextRendering;

/// <summary>The vertical alignment of a <see cref="TextLabel"/> to its origin or in its rectangle.</summary>
public enum VerticalAlignment
{
    Center = 0,
    Top = 1,
    Bottom = 2,
}
