using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Reads pictures back from the graphics card.</summary>
static class Pixels
{
    /// <summary>The texture's pixels, converted from premultiplied to straight alpha.</summary>
    internal static Picture Read(Texture2D texture)
    {
        var picture = new Picture(texture.Width, texture.Height);
        texture.GetData(picture.Pixels);
        var pixels = picture.Pixels;
        for (var i = 0; i < pixels.Length; i += 4)
        {
            var alpha = pixels[i + 3];
            if (alpha is 0 or 255)
                continue;

            for (var part = i; part < i + 3; part++)
                pixels[part] = (byte)Math.Min(255, (pixels[part] * 255 + alpha / 2) / alpha);
        }

        return picture;
    }
}
