namespace Modules.TextRendering;

/// <summary>How a <see cref="TextLabel"/> and the rectangle of its object follow each other.</summary>
public enum RectBindMode
{
    None = 0,

    /// <summary>The text wraps to the rectangle.</summary>
    FitIn = 1,

    /// <summary>The rectangle takes the text's size.</summary>
    DriveSize = 2,
}
