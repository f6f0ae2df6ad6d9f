using Engine.Drawing;
using Microsoft.Xna.Framework;

namespace Desktop;

/// <summary>The largest centred rectangle of a window that has the virtual screen's aspect ratio.</summary>
readonly record struct Letterbox(int X, int Y, int Width, int Height)
{
    internal static Letterbox In(int width, int height)
    {
        var scale = Math.Min((double)width / Screen.Width, (double)height / Screen.Height);
        var fittedWidth = (int)Math.Round(Screen.Width * scale);
        var fittedHeight = (int)Math.Round(Screen.Height * scale);
        return new Letterbox((width - fittedWidth) / 2, (height - fittedHeight) / 2, Math.Max(1, fittedWidth), Math.Max(1, fittedHeight));
    }

    internal Rectangle Area => new(X, Y, Width, Height);

    /// <summary>Converts a window pixel, counted from the upper left, to a screen point.</summary>
    internal System.Numerics.Vector2 ToScreen(Point pixel) => new(
        (pixel.X + 0.5f - X) * Screen.Width / Width,
        Screen.Height - (pixel.Y + 0.5f - Y) * Screen.Height / Height);
}
