namespace Engine.Drawing;

/// <summary>The window, as far as the game can ask it to draw.</summary>
public interface IPainter
{
    /// <summary>Called once a frame after layout. Frames that won't be shown are not drawn.</summary>
    void PaintFrame();

    /// <summary>Draws what a camera sees, now.</summary>
    void Paint(Camera camera);

    /// <summary>The pixels of what was drawn into a texture.</summary>
    Picture Read(RenderTexture texture);

    /// <summary>The values that an effect uses where nobody has set them, or null if they are unknown.</summary>
    MaterialValues? DefaultsOf(string effect) => null;
}
