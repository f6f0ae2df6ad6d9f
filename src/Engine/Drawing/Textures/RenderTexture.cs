namespace Engine.Drawing;

/// <summary>A texture that cameras render to, at the window's pixel density. Destroy it when it is no longer needed.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    /// <summary>Reads back its content at one pixel per unit; blank without a window.</summary>
    public Picture Read() => Screen.Painter?.Read(this) ?? new Picture(Width, Height);
}
