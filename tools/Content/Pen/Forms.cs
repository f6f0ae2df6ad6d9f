using System.Numerics;
using SkiaSharp;

namespace Content.Pen;

/// <summary>Outlined shapes with their shading. The lines beneath such a command are painted inside the shape.</summary>
static class Forms
{
    const float OutlineWidth = 1.7f;

    /// <summary>Outline and flat fill, without shading.</summary>
    public static void Plain(Brush brush, Statement statement)
    {
        foreach (var shape in statement.Curves)
        {
            Outline(brush, shape, statement);
            brush.Fill(shape, statement.Arguments is [var ink, ..] ? brush.InkOf(ink, statement) : brush.Tones.Base);
            brush.Inside(shape, inner => Drawing.Paint(inner, statement.Children));
        }
    }

    public static void Cloth(Brush brush, Statement statement)
    {
        foreach (var shape in statement.Curves)
            Rounded(brush, shape, statement, inner => Drawing.Paint(inner, statement.Children));
    }

    /// <summary>Cloth in the shape of a stroke: straps, cuffs, ribbons.</summary>
    public static void Tube(Brush brush, Statement statement)
    {
        foreach (var line in statement.Curves)
            Rounded(brush, line.Band(statement.Numbers(0)), statement, inner => Drawing.Paint(inner, statement.Children));
    }

    /// <summary>A form that looks round: lit on the left, with a shadow down its right side that lies over any pattern, and a rim light.</summary>
    public static void Rounded(Brush brush, Curve shape, Statement statement, Action<Brush> paintInside)
    {
        var tones = brush.Tones;
        var bounds = Brush.BoundsOf(shape);
        var depth = statement.Option("round", Math.Min(34, 0.2f * Math.Min(bounds.Width, bounds.Height)));
        Outline(brush, shape, statement);
        brush.Fill(shape, Ink.Linear(new Vector2(bounds.Left, bounds.Top), new Vector2(bounds.Right, bounds.Top + 0.3f * bounds.Width),
            tones.Lit, tones.Base, tones.Base));
        brush.Inside(shape, inner =>
        {
            paintInside(inner);
            if (depth <= 0)
                return;

            inner.Edge(shape, Ink.Faded(tones.Sh, 0.72f), new Vector2(-depth, -depth * 0.15f), soft: depth * 0.1f, SKBlendMode.Darken);
            inner.Edge(shape, Ink.Faded(tones.Lit, 0.3f), new Vector2(-Math.Min(3.5f, depth / 4), 0), soft: 1.2f);
            inner.Edge(shape, Ink.Faded(tones.Hi, 0.7f), new Vector2(1, 0.6f) * Math.Min(3.5f, depth / 3), soft: 0.8f);
        });
    }

    /// <summary>A shiny ball: a button, a pearl, a stone.</summary>
    public static void Gem(Brush brush, Statement statement)
    {
        var tones = brush.Tones;
        var radius = statement.Number(0);
        var size = new Vector2(radius);
        foreach (var center in statement.Points)
        {
            brush.Glow(center + new Vector2(0.25f, 0.5f) * radius, size * 1.5f, new SKColor(0x603a1030));
            brush.Oval(center, size + new Vector2(Math.Min(1.1f, radius / 5)), tones.Line);
            brush.Oval(center, size, Ink.Radial(center - size * 0.35f, radius * 1.6f, tones.Hi, tones.Base, tones.Sh));
            brush.Oval(center - size * 0.36f, size * 0.26f, Ink.Faded(SKColors.White, 0.9f));
        }
    }

    /// <summary>Straight bones with round joints, from the root to the tip. It fades in from the root, so that it grows out of the palm.</summary>
    public static void Finger(Brush brush, Statement statement)
    {
        var tones = brush.Tones;
        var joints = statement.Curve();
        var widths = statement.Numbers(0);
        var spine = joints.Even(9);
        var shape = FingerOutline(joints, widths);
        brush.Fading(spine[1], spine[3], () => brush.Outline(shape, tones.Line, 1.35f));
        brush.Fading(spine[0], spine[1], () =>
        {
            brush.Fill(shape, Ink.Linear(spine[1], spine[4], tones.Base, Palette.Mix(tones.Base, tones.Sh, statement.Option("shade", 0f))));
            brush.Inside(shape, inner =>
            {
                inner.Edge(shape, Ink.Linear(spine[1], spine[4], tones.Sh.WithAlpha(0), Ink.Faded(tones.Sh, 0.6f)), new Vector2(-3, -1), soft: 1);
                inner.Glow(spine[8], new Vector2(18), new SKColor(0x48f77f7c));
            });
        });
        if (statement.Option("nail") is { } nail)
            brush.Wire(Curve.Through(Vector2.Lerp(spine[8], spine[7], 0.35f), spine[8]), brush.ColorOf(nail, statement), widths[^1] * 0.6f);
    }

    static Curve FingerOutline(Curve joints, float[] widths)
    {
        List<Vector2> bones = [];
        for (var i = 1; i < joints.Marks.Length; i++)
            bones.AddRange(((float[])[0.2f, 0.5f, 0.8f]).Select(share => Vector2.Lerp(joints[i - 1], joints[i], share)));
        bones[0] = joints[0];
        bones[^1] = joints.Marks[^1].Point;

        var spine = bones.ToArray();
        var tip = spine[^1] + Curve.Unit(spine[^1] - spine[^2]) * widths[^1] * 0.6f;
        return new Curve([.. Side(1), tip, .. Side(-1).Reverse()]);

        IEnumerable<Landmark> Side(float sign) => spine.Select((point, i) =>
            new Landmark(point + Curve.Normal(spine, i) * sign * Curve.Sample(widths, i / (spine.Length - 1f)) / 2, i == 0));
    }

    static void Outline(Brush brush, Curve shape, Statement statement) =>
        brush.Outline(shape, brush.InkOf(statement.Option("line") ?? "line", statement), statement.Option("w", OutlineWidth));
}
