using System.Runtime.InteropServices;

namespace Engine.Drawing;

/// <summary>
/// A picture the way a graphics card draws it: with premultiplied alpha, and with mip levels against flicker at small sizes.
/// </summary>
public sealed class PictureLevels
{
    const uint EvenBytes = 0x00FF00FF;

    readonly List<byte[]> levels = [];

    /// <param name="picture">Its pixels become the first level, and are premultiplied in place.</param>
    public PictureLevels(Picture picture)
    {
        Width = picture.Width;
        Height = picture.Height;
        Premultiply(AsPixels(picture.Pixels));
        levels.Add(picture.Pixels);
        for (var (width, height) = (Width, Height); width > 1 || height > 1; (width, height) = (Half(width), Half(height)))
            levels.Add(Halve(AsPixels(levels[^1]), width, height));
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>The mip levels, largest first. Each is half the width and height of the one before, rounded down.</summary>
    public IReadOnlyList<byte[]> Pixels => levels;

    /// <summary>The memory that a picture of that size takes with its mip levels, which add a third.</summary>
    public static long BytesFor(int width, int height) => 4L * width * height * 4 / 3;

    static int Half(int length) => Math.Max(1, length / 2);

    static Span<uint> AsPixels(byte[] level) => MemoryMarshal.Cast<byte, uint>(level.AsSpan());

    static void Premultiply(Span<uint> pixels)
    {
        foreach (ref var pixel in pixels)
        {
            var alpha = pixel >> 24;
            if (alpha < 255)
                pixel = alpha << 24 | MultiplyChannels(pixel & EvenBytes, alpha) | MultiplyChannels(pixel >> 8 & 0xFF, alpha) << 8;
        }
    }

    /// <summary>Multiplies two colour channels at once by alpha / 255, rounded.</summary>
    static uint MultiplyChannels(uint channels, uint alpha)
    {
        var product = channels * alpha + 0x00800080;
        return product + (product >> 8 & EvenBytes) >> 8 & EvenBytes;
    }

    static byte[] Halve(ReadOnlySpan<uint> large, int width, int height)
    {
        var small = new byte[Half(width) * Half(height) * sizeof(uint)];
        var right = width > 1 ? 1 : 0;
        var below = height > 1 ? width : 0;
        for (var y = 0; y < Half(height); y++)
        {
            var row = large[(y * 2 * width)..];
            var target = AsPixels(small).Slice(y * Half(width), Half(width));
            for (var x = 0; x < target.Length; x++)
                target[x] = Mean(row[x * 2], row[x * 2 + right], row[x * 2 + below], row[x * 2 + below + right]);
        }

        return small;
    }

    static uint Mean(uint a, uint b, uint c, uint d)
    {
        var even = (a & EvenBytes) + (b & EvenBytes) + (c & EvenBytes) + (d & EvenBytes) + 0x00020002;
        var odd = (a >> 8 & EvenBytes) + (b >> 8 & EvenBytes) + (c >> 8 & EvenBytes) + (d >> 8 & EvenBytes) + 0x00020002;
        return even >> 2 & EvenBytes | (odd >> 2 & EvenBytes) << 8;
    }
}
