using StbImageSharp;
using StbImageWriteSharp;

namespace Engine.Drawing;

/// <summary>Pixels in memory: red, green, blue and alpha, a byte each, row by row from the top. Colours aren't multiplied by alpha.</summary>
public sealed class Picture(int width, int height, byte[] pixels)
{
    public Picture(int width, int height) : this(width, height, new byte[width * height * 4]) { }

    public int Width => width;
    public int Height => height;
    public byte[] Pixels => pixels;

    /// <summary>The colour of a pixel, counted from the upper left.</summary>
    public Color this[int x, int y]
    {
        get
        {
            var offset = (y * width + x) * 4;
            return new Color32(pixels[offset], pixels[offset + 1], pixels[offset + 2], pixels[offset + 3]);
        }
        set
        {
            var offset = (y * width + x) * 4;
            Color32 bytes = value;
            pixels[offset] = bytes.r;
            pixels[offset + 1] = bytes.g;
            pixels[offset + 2] = bytes.b;
            pixels[offset + 3] = bytes.a;
        }
    }

    /// <summary>Reads a PNG or JPEG file.</summary>
    public static Picture Read(string file) => Decode(File.ReadAllBytes(file));

    public static Picture Decode(byte[] file)
    {
        if (PngReader.Read(file) is { } picture)
            return picture;

        var image = ImageResult.FromMemory(file, StbImageSharp.ColorComponents.RedGreenBlueAlpha);
        return new Picture(image.Width, image.Height, image.Data);
    }

    public static Picture Filled(int width, int height, Color color)
    {
        var picture = new Picture(width, height);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                picture[x, y] = color;

        return picture;
    }

    /// <summary>A magenta checkerboard, shown in place of a missing picture.</summary>
    public static Picture Placeholder(int width, int height)
    {
        var picture = new Picture(width, height);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                picture[x, y] = (x / 16 + y / 16) % 2 == 0 ? new Color(1, 0, 1) : Color.Black;

        return picture;
    }

    /// <summary>The picture as a PNG file.</summary>
    public byte[] ToPng() => EncodePng(pixels, StbImageWriteSharp.ColorComponents.RedGreenBlueAlpha);

    /// <summary>The picture as a 24-bit PNG file, without its alpha.</summary>
    public byte[] ToOpaquePng() => EncodePng([.. pixels.Where((_, index) => index % 4 != 3)], StbImageWriteSharp.ColorComponents.RedGreenBlue);

    public void Save(string file) => File.WriteAllBytes(file, ToPng());

    byte[] EncodePng(byte[] channels, StbImageWriteSharp.ColorComponents components)
    {
        using var stream = new MemoryStream();
        new ImageWriter().WritePng(channels, width, height, components, stream);
        return stream.ToArray();
    }
}
