using System.Numerics;
using SkiaSharp;

namespace Content.Pen;

/// <summary>The painting primitives, and the drawing state that is inherited by nested commands. Light comes from the upper left.</summary>
sealed record Brush(SKCanvas Canvas, IReadOnlyDictionary<string, Palette> Palettes)
{
    /// <summary>The palette whose tones need no prefix.</summary>
    public Palette Tones { get; init; } = new(SKColors.White, SKColors.Silver, SKColors.Gray, SKColors.DimGray, SKColors.Black, SKColors.Black);

    /// <summary>The form that is being painted into.</summary>
    public Curve? Shape { get; init; }

    /// <summary>The lower edge of the skirt that is being painted into.</summary>
    public Curve? Hem { get; init; }

    public Brush Using(string palette, Statement statement) =>
        this with { Tones = Palettes.GetValueOrDefault(palette) ?? throw statement.Mistake($"a palette instead of '{palette}'") };

    /// <summary>Reads a colour, lin(x,y;x,y;colours) or rad(x,y;radius;colours).</summary>
    public Ink InkOf(string text, Statement statement) => text.TrimEnd(')').Split('(', ';') switch
    {
        ["lin", var from, var to, .. var colors] =>
            Ink.Linear(statement.ToPair(from), statement.ToPair(to), [.. colors.Select(color => ColorOf(color, statement))]),
        ["rad", var center, var radius, .. var colors] =>
            Ink.Radial(statement.ToPair(center), statement.ToNumber(radius), [.. colors.Select(color => ColorOf(color, statement))]),
        _ => ColorOf(text, statement),
    };

    /// <summary>Reads #rrggbb, a tone or palette.tone, each with an optional /opacity.</summary>
    public SKColor ColorOf(string text, Statement statement)
    {
        if (text.Split('/') is [var color, var opacity])
            return Ink.Faded(ColorOf(color, statement), statement.ToNumber(opacity));
        if (text.Split('.') is [var palette, var tone])
            return Using(palette, statement).ColorOf(tone, statement);
        return Tones.Find(text)
            ?? (text.StartsWith('#') && SKColor.TryParse(text, out var parsed) ? parsed : throw statement.Mistake($"a colour instead of '{text}'"));
    }

    public void Fill(Curve shape, Ink ink, float soft = 0)
    {
        using var path = shape.ToPath();
        using var paint = ink.ToPaint(soft);
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A stroke of varying width; see <see cref="Curve.Band"/>.</summary>
    public void Stroke(Curve line, Ink ink, float[] widths, float soft = 0) => Fill(line.Band(widths), ink, soft);

    /// <summary>A line of one width with round ends.</summary>
    public void Wire(Curve line, Ink ink, float width, float dash = 0, bool isClosed = false)
    {
        using var path = line.ToPath(isClosed);
        using var paint = ink.ToPaint();
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.PathEffect = dash > 0 ? SKPathEffect.CreateDash([dash, dash + width], 0) : null;
        Canvas.DrawPath(path, paint);
    }

    /// <summary>Outlines a shape that is filled next: thin towards the light, thick away from it.</summary>
    public void Outline(Curve shape, Ink ink, float width)
    {
        if (width > 0)
            Wire(shape.Moved(width * 0.3f, width * 0.3f), ink, 2 * width, isClosed: true);
    }

    /// <summary>Paints what a shifted copy of a shape leaves uncovered: a rim light or a form shadow.</summary>
    public void Edge(Curve shape, Ink ink, Vector2 shift, float soft = 0, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        using var path = shape.Moved(shift.X, shift.Y).ToPath();
        using var paint = ink.ToPaint(soft);
        paint.BlendMode = blend;
        using var uncovered = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        var margin = shift.Length() + 3 * soft + 2;
        uncovered.AddRect(SKRect.Inflate(path.Bounds, margin, margin));
        uncovered.AddPath(path);
        using var outside = uncovered.Detach();
        Canvas.DrawPath(outside, paint);
    }

    public void Oval(Vector2 center, Vector2 radii, Ink ink)
    {
        using var paint = ink.ToPaint();
        Canvas.DrawOval(center.X, center.Y, radii.X, radii.Y, paint);
    }

    /// <summary>An oval that fades out towards its rim.</summary>
    public void Glow(Vector2 center, Vector2 radii, SKColor color, float degrees = 0) =>
        Placed(Matrix3x2.CreateScale(radii) * Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)) * Matrix3x2.CreateTranslation(center), () =>
            Oval(Vector2.Zero, Vector2.One,
                Ink.Radial(Vector2.Zero, 1, color, Ink.Faded(color, 0.75f), Ink.Faded(color, 0.28f), color.WithAlpha(0))));

    public void Inside(Curve shape, Action<Brush> paint)
    {
        using var path = shape.ToPath();
        Canvas.Save();
        Canvas.ClipPath(path, antialias: true);
        paint(this with { Shape = shape });
        Canvas.Restore();
    }

    public void Without(List<Curve> holes, Action paint)
    {
        Canvas.Save();
        foreach (var hole in holes)
        {
            using var path = hole.ToPath();
            Canvas.ClipPath(path, SKClipOperation.Difference, antialias: true);
        }

        paint();
        Canvas.Restore();
    }

    public void Placed(Matrix3x2 placement, Action paint)
    {
        Canvas.Save();
        Canvas.Concat(new SKMatrix(placement.M11, placement.M21, placement.M31, placement.M12, placement.M22, placement.M32, 0, 0, 1));
        paint();
        Canvas.Restore();
    }

    /// <summary>Paints through a gradient mask, from transparent at one point to opaque at another.</summary>
    public void Fading(Vector2 from, Vector2 to, Action paint)
    {
        Canvas.SaveLayer();
        paint();
        using var mask = Ink.Linear(from, to, SKColors.Transparent, SKColors.White).ToPaint();
        mask.BlendMode = SKBlendMode.DstIn;
        Canvas.DrawPaint(mask);
        Canvas.Restore();
    }

    public static SKRect BoundsOf(Curve shape)
    {
        using var path = shape.ToPath();
        return path.TightBounds;
    }
}
