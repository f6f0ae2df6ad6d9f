namespace Modules.TextRendering;

/// <summary>How the block of lines of a <see cref="TextLabel"/> lies to its origin or in its rectangle.</summary>
public enum VerticalAlignment
{
    Center = 0,
    Top = 1,
    Bottom = 2,
}
