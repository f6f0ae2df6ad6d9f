using System.Runtime.InteropServices;
using SkiaSharp;

namespace Content.Pictures;

/// <summary>A picture in memory. A texel holds red, green, blue and alpha from its lowest byte up; colours are not multiplied by alpha.</summary>
public sealed class Pixels(int width, int height)
{
    readonly uint[] texels = new uint[width * height];

    public int Width => width;
    public int Height => height;

    public Span<byte> Bytes => MemoryMarshal.AsBytes(texels.AsSpan());

    public ref uint this[int x, int y] => ref texels[y * width + x];

    public static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);

    /// <summary>A copy of what was painted into a bitmap.</summary>
    public static Pixels From(SKBitmap painted)
    {
        using var straight = new SKBitmap(Format(painted.Width, painted.Height));
        painted.PeekPixels().ReadPixels(straight.Info, straight.GetPixels(), straight.RowBytes);
        var pixels = new Pixels(painted.Width, painted.Height);
        straight.GetPixelSpan().CopyTo(pixels.Bytes);
        return pixels;
    }

    public bool IsVisible(int x, int y) => this[x, y] >> 24 != 0;

    /// <summary>The bounds of all visible texels, or null if there are none.</summary>
    public SKRectI? VisibleBounds()
    {
        var bounds = SKRectI.Empty;
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                if (IsVisible(x, y))
                    bounds = bounds.IsEmpty ? new SKRectI(x, y, x + 1, y + 1) : SKRectI.Union(bounds, new SKRectI(x, y, x + 1, y + 1));
        return bounds.IsEmpty ? null : bounds;
    }

    /// <summary>Copies a region; parts outside the picture are transparent.</summary>
    public Pixels Cut(SKRectI region)
    {
        var cut = new Pixels(region.Width, region.Height);
        var inner = SKRectI.Intersect(region, new SKRectI(0, 0, width, height));
        for (var y = inner.Top; y < inner.Bottom; y++)
            texels.AsSpan(y * width + inner.Left, inner.Width).CopyTo(cut.texels.AsSpan((y - region.Top) * region.Width + inner.Left - region.Left));
        return cut;
    }

    /// <summary>Draws another picture into this one and repeats its outermost texels around it.</summary>
    public void Place(Pixels picture, int left, int top, int padding)
    {
        for (var y = -padding; y < picture.Height + padding; y++)
            for (var x = -padding; x < picture.Width + padding; x++)
                this[left + x, top + y] = picture[Math.Clamp(x, 0, picture.Width - 1), Math.Clamp(y, 0, picture.Height - 1)];
    }

    public byte[] ToPng()
    {
        using var data = SKData.CreateCopy(Bytes);
        using var pixels = new SKPixmap(Format(width, height), data.Data);
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 3))!;
        return png.ToArray();
    }
}
