namespace Engine.Drawing;

/// <summary>The drawing operations that the window offers the engine.</summary>
public interface IPainter
{
    /// <summary>Called once a frame after layout. Frames that won't be shown are not drawn.</summary>
    void PaintFrame();

    /// <summary>Draws what a camera sees, now.</summary>
    void Paint(Camera camera);

    /// <summary>Reads back the pixels of a render texture.</summary>
    Picture Read(RenderTexture texture);

    /// <summary>An effect's default parameter values, or null if they are unknown.</summary>
    MaterialValues? DefaultsOf(string effect) => null;
}
