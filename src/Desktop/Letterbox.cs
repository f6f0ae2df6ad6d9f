using Engine.Drawing;
using Microsoft.Xna.Framework;

namespace Desktop;

/// <summary>Where the upright screen stands in a window: whole, as large as it can be, in the middle.</summary>
readonly record struct Letterbox(int X, int Y, int Width, int Height)
{
    internal static Letterbox In(int width, int height)
    {
        var scale = Math.Min((double)width / Screen.Width, (double)height / Screen.Height);
        var inner = (int)Math.Round(Screen.Width * scale);
        var tall = (int)Math.Round(Screen.Height * scale);
        return new Letterbox((width - inner) / 2, (height - tall) / 2, Math.Max(1, inner), Math.Max(1, tall));
    }

    internal Rectangle Area => new(X, Y, Width, Height);

    /// <summary>From a pixel of the window, counted from its upper left, to a point of the screen.</summary>
    internal System.Numerics.Vector2 ToScreen(Point pixel) => new(
        (pixel.X + 0.5f - X) * Screen.Width / Width,
        Screen.Height - (pixel.Y + 0.5f - Y) * Screen.Height / Height);
}
