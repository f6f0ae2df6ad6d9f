using Desktop.Painting;
using Engine.Drawing;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// Renders the running game for tools and tests, without showing a window; it starts a virtual display if there is none. The caller
/// steps the game.
/// </summary>
public sealed class OffscreenRenderer : IDisposable
{
    readonly VirtualDisplay display = VirtualDisplay.Open();
    readonly Game host = new() { IsFixedTimeStep = false, InactiveSleepTime = TimeSpan.Zero };
    readonly Painter painter;
    readonly Microsoft.Xna.Framework.Color[] pixel = new Microsoft.Xna.Framework.Color[1];

    /// <param name="width">Width in pixels of the pictures; their height follows.</param>
    public OffscreenRenderer(int width = Screen.Width)
    {
        var graphics = new GraphicsDeviceManager(host)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = 64,
            PreferredBackBufferHeight = 64,
            SynchronizeWithVerticalRetrace = false,
        };
        host.RunOneFrame();
        painter = new Painter(graphics.GraphicsDevice) { IsAwaited = false };
        Resize(width);
        Attach();
    }

    /// <summary>Attaches to the running game. Call it again after each restart.</summary>
    public void Attach()
    {
        Screen.Painter = painter;
        Screen.Density = (float)painter.Width / Screen.Width;
    }

    public void Resize(int width) => painter.Resize(width, width * Screen.Height / Screen.Width);

    /// <summary>Renders and returns the current screen.</summary>
    public Picture Capture()
    {
        Paint();
        return painter.ReadScreen();
    }

    /// <summary>Renders without reading the result back.</summary>
    internal void Paint()
    {
        painter.Paint();

        // The device frees disposed textures only between frames.
        Device.Present();
    }

    /// <summary>What a window of that size would show.</summary>
    public Picture CaptureWindow(int width, int height)
    {
        if (width <= 0 || height <= 0)
            return Capture();

        var letterbox = Letterbox.In(width, height);
        painter.Resize(letterbox.Width, letterbox.Height);
        painter.Paint();
        return painter.ReadWindow(width, height);
    }

    internal GraphicsDevice Device => host.GraphicsDevice;

    internal Painter Painter => painter;

    internal Texture2D TextureOf(Engine.Drawing.Texture? texture) => painter.TextureOf(texture);

    /// <summary>Blocks until the graphics card has finished drawing.</summary>
    internal void Finish() => Device.GetBackBufferData(new Microsoft.Xna.Framework.Rectangle(0, 0, 1, 1), pixel, 0, 1);

    public void Dispose()
    {
        if (Screen.Painter == painter)
            Screen.Painter = null;
        painter.Dispose();
        host.Dispose();
        display.Dispose();
    }
}
