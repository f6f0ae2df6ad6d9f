using Engine.Drawing;

namespace Desktop;

/// <summary>Sets the window's icon.</summary>
static unsafe class WindowIcon
{
    internal static void Set(nint window, Sprite sprite)
    {
        var picture = sprite.ToPicture();
        fixed (byte* pixels = picture.Pixels)
        {
            var surface = WindowLibrary.CreateSurface(pixels, picture.Width, picture.Height, 32, picture.Width * 4,
                0x000000FF, 0x0000FF00, 0x00FF0000, 0xFF000000);
            WindowLibrary.SetIcon(window, surface);
            WindowLibrary.FreeSurface(surface);
        }
    }
}
