using Engine.Drawing;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Starting;

/// <summary>Draws the <see cref="SplashFile"/>. It needs neither the engine nor the painter, which take far longer to start.</summary>
sealed class Splash : IDisposable
{
    readonly Texture2D texture;
    readonly SpriteBatch batch;

    internal Splash(GraphicsDevice device, byte[] pixels)
    {
        texture = new Texture2D(device, SplashFile.Width, SplashFile.Height);
        texture.SetData(pixels);
        batch = new SpriteBatch(device);
    }

    /// <summary>Draws it over what the window holds.</summary>
    internal void Draw(float opacity)
    {
        var device = batch.GraphicsDevice;
        var window = device.PresentationParameters.Bounds;
        device.Viewport = new Viewport(window);
        batch.Begin();
        batch.Draw(texture, Letterbox.In(window.Width, window.Height).Area, Color.White * opacity);
        batch.End();
    }

    public void Dispose()
    {
        batch.Dispose();
        texture.Dispose();
    }
}
