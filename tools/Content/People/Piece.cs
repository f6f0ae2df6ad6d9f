using System.Numerics;
using System.Runtime.InteropServices;
using Content.Pen;
using Content.Pictures;
using Engine.Formats;
using SkiaSharp;

namespace Content.People;

/// <summary>One painted part of a figure, which becomes one sprite. It is painted lazily.</summary>
sealed class Piece
{
    /// <summary>Units that one texel of the rough sketch covers, from which bounds and mesh are taken.</summary>
    const int SketchStep = 4;

    /// <summary>The largest area that a drawing may cover.</summary>
    static readonly SKRect paper = new(-600, -500, 600, 1800);

    readonly Lazy<SKPicture> picture;
    readonly Lazy<(SKRect Bounds, bool[,] Covered)> sketch;

    public Piece(string path, string atlas, float density, Statement source, IReadOnlyDictionary<string, Palette> palettes)
    {
        Path = path;
        Atlas = atlas;
        Density = density;
        Source = source;
        picture = new Lazy<SKPicture>(() => Record(palettes));
        sketch = new Lazy<(SKRect, bool[,])>(Sketch);
    }

    public string Path { get; }

    public string Atlas { get; }

    /// <summary>Texels for each unit of the drawing.</summary>
    public float Density { get; }

    public Statement Source { get; }

    /// <summary>In the drawing's units, with a transparent margin; empty if nothing was painted.</summary>
    public SKRect Bounds => sketch.Value.Bounds;

    /// <summary>Whether anything is painted in or right beside an area.</summary>
    public bool Covers(SKRect area)
    {
        var covered = sketch.Value.Covered;
        var from = (new Vector2(area.Left - Bounds.Left, area.Top - Bounds.Top) / SketchStep) - Vector2.One;
        var to = (new Vector2(area.Right - Bounds.Left, area.Bottom - Bounds.Top) / SketchStep) + Vector2.One;
        for (var x = Math.Max(0, (int)from.X); x < Math.Min(to.X, covered.GetLength(0)); x++)
            for (var y = Math.Max(0, (int)from.Y); y < Math.Min(to.Y, covered.GetLength(1)); y++)
                if (covered[x, y])
                    return true;
        return false;
    }

    /// <summary>Paints its bounds at a density in texels per unit.</summary>
    public SKBitmap Paint(float density) => Paint(Bounds, density);

    public (Pixels Pixels, SpriteRecord Sprite) ToSprite()
    {
        using var painted = Paint(Density);
        var sprite = new SpriteRecord
        {
            path = Path,
            width = painted.Width,
            height = painted.Height,
            fullWidth = painted.Width,
            fullHeight = painted.Height,
        };
        return (Pixels.From(painted), sprite);
    }

    SKPicture Record(IReadOnlyDictionary<string, Palette> palettes)
    {
        using var recorder = new SKPictureRecorder();
        Drawing.Paint(new Brush(recorder.BeginRecording(paper), palettes), Source.Children);
        return recorder.EndRecording();
    }

    SKBitmap Paint(SKRect area, float density)
    {
        var size = new SKSizeI((int)MathF.Ceiling(area.Width * density), (int)MathF.Ceiling(area.Height * density));
        var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(size.Width / area.Width, size.Height / area.Height);
        canvas.Translate(-area.Left, -area.Top);
        canvas.DrawPicture(picture.Value);
        return bitmap;
    }

    (SKRect Bounds, bool[,] Covered) Sketch()
    {
        using var rough = Paint(paper, 1f / SketchStep);
        var texels = MemoryMarshal.Cast<byte, uint>(rough.GetPixelSpan());
        var used = SKRectI.Empty;
        for (var y = 0; y < rough.Height; y++)
        {
            var row = texels.Slice(y * rough.Width, rough.Width);
            if (row.IndexOfAnyExcept(0u) is not (>= 0 and var first))
                continue;

            var span = new SKRectI(first, y, row.LastIndexOfAnyExcept(0u) + 1, y + 1);
            used = used.IsEmpty ? span : SKRectI.Union(used, span);
        }

        if (used.IsEmpty)
            return (SKRect.Empty, new bool[0, 0]);

        var covered = new bool[used.Width + 2, used.Height + 2];
        for (var y = used.Top; y < used.Bottom; y++)
            for (var x = used.Left; x < used.Right; x++)
                covered[x - used.Left + 1, y - used.Top + 1] = texels[y * rough.Width + x] != 0;
        used.Inflate(1, 1);
        var corner = paper.Location + new SKPoint(used.Left * SketchStep, used.Top * SketchStep);
        return (SKRect.Create(corner, new SKSize(used.Width * SketchStep, used.Height * SketchStep)), covered);
    }
}
