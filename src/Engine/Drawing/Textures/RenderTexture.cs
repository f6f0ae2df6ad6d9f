namespace Engine.Drawing;

/// <summary>
/// A picture that cameras draw into. It is as sharp as the window, whatever size it has there; when it is no longer needed,
/// destroy it.
/// </summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    /// <summary>What was drawn last, one pixel a unit; empty without a window.</summary>
    public Picture Read() => Screen.Painter?.Read(this) ?? new Picture(Width, Height);
}
