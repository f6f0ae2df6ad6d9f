using System.Numerics;

namespace Content.Pen;

/// <summary>Locks, single curls and clouds of curls.</summary>
static class Hair
{
    /// <summary>A mass of hair between two edges, from the root to the tip. Its strands and its sheen follow the same flow.</summary>
    public static void Lock(Brush brush, Statement statement)
    {
        var shade = statement.Option("shade", 0f);
        var tones = brush.Tones;
        var flow = new Flow(statement.Curve(0), statement.Curve(1));
        var shape = Curve.Between(statement.Curve(0), statement.Curve(1));
        var random = new Random((int)(statement.Point(1).X * 31 + statement.Point(1).Y));

        // A lock that melts has no outline at its root, where it joins the rest.
        var melt = statement.Option("melt", 0f);
        var line = melt > 0 ? Ink.Linear(flow.At(0.5f, 0.05f), flow.At(0.5f, melt), tones.Line.WithAlpha(0), tones.Line) : tones.Line;
        brush.Outline(shape, line, 2.1f);
        brush.Fill(shape, Palette.Mix(tones.Base, tones.Sh, shade));
        brush.Inside(shape, inner =>
        {
            inner.Stroke(flow.Line(1, 0, 1), Ink.Faded(tones.Sh, 0.9f), [flow.Width * 0.6f], soft: 4);
            inner.Glow(flow.At(0.5f, 0), new Vector2(flow.Width * 0.6f), Ink.Faded(tones.Sh, melt > 0 ? 0 : 0.55f));
            foreach (var sheen in statement.Option("sheen")?.Split(':') ?? [])
                PaintSheen(inner, flow, statement.ToNumber(sheen), statement.Option("reach", 0.13f), 1 - shade, random);
            PaintStrands(inner, flow, 1 - shade, random);
            inner.Edge(shape, Ink.Faded(tones.Hi, 0.55f * (1 - shade)), new Vector2(4, 3), soft: 0.8f);
            Drawing.Paint(inner, statement.Children);
        });
    }

    /// <summary>A single loose strand that grows out of the hair around its root.</summary>
    public static void Curl(Brush brush, Statement statement)
    {
        var widths = statement.Numbers(0);
        foreach (var line in statement.Curves)
            brush.Fading(line[0], Vector2.Lerp(line[0], line[1], 0.6f), () =>
            {
                brush.Outline(line.Band(widths), brush.Tones.Deep, 1.2f);
                brush.Stroke(line, brush.Tones.Base, widths);
                brush.Stroke(line.Moved(-1, -1), Ink.Faded(brush.Tones.Hi, 0.5f), [widths.Max() * 0.22f]);
            });
    }

    /// <summary>A form with a bumpy rim, filled with ringlets of the given size: tight curls, or fur.</summary>
    public static void Cloud(Brush brush, Statement statement)
    {
        var size = statement.Number(0);
        var random = new Random(4);
        using var path = statement.Curve().ToPath();
        using var measure = new SkiaSharp.SKPathMeasure(path);
        var rim = statement.Curve().Even((int)(measure.Length / size / 2) + 2, isClosed: true);
        var bumps = new List<Landmark>();
        for (var i = 1; i < rim.Length; i++)
        {
            var step = rim[i] - rim[i - 1];
            bumps.Add(Landmark.Corner(rim[i - 1]));
            bumps.Add(rim[i - 1] + step / 2 + new Vector2(step.Y, -step.X) * (0.18f + 0.16f * random.NextSingle()));
        }

        Forms.Rounded(brush, new Curve([.. bumps]), statement, inner =>
        {
            PaintRinglets(inner, size, random);
            Drawing.Paint(inner, statement.Children);
        });
    }

    static void PaintSheen(Brush brush, Flow flow, float middle, float reach, float strength, Random random)
    {
        brush.Stroke(flow.Line(0.42f, middle - 2.2f * reach, middle + 2.2f * reach), Ink.Faded(brush.Tones.Lit, 0.9f * strength),
            [flow.Width * 0.7f], soft: 6);
        var count = Math.Max(3, (int)(flow.Width / 10));
        for (var i = 0; i < count; i++)
        {
            var center = middle + (random.NextSingle() - 0.5f) * reach * 0.6f;
            var length = reach * (0.45f + 0.7f * random.NextSingle());
            brush.Stroke(flow.Line(0.08f + 0.7f * (i + 0.5f) / count, center - length, center + length),
                Ink.Faded(brush.Tones.Hi, strength * (0.45f + 0.45f * random.NextSingle())), [4 + 6 * random.NextSingle()], soft: 0.5f);
        }
    }

    static void PaintStrands(Brush brush, Flow flow, float light, Random random)
    {
        var count = Math.Max(3, (int)(flow.Width / 17));
        for (var i = 0; i < count; i++)
        {
            var across = (i + 0.3f + 0.5f * random.NextSingle()) / count;
            var turn = 0.3f + 0.3f * random.NextSingle();
            var strand = i % 2 == 0 ? flow.Line(across, 0, turn) : flow.Line(across, turn - 0.1f, 1);
            brush.Stroke(strand, Ink.Faded(brush.Tones.Deep, 0.5f), [1.6f + 2.4f * random.NextSingle()]);
            brush.Stroke(flow.Line(across - 0.4f / count, turn - 0.25f, turn + 0.35f), Ink.Faded(brush.Tones.Lit, 0.5f * light), [3]);
        }
    }

    static void PaintRinglets(Brush brush, float size, Random random)
    {
        var bounds = Brush.BoundsOf(brush.Shape!);
        for (var y = bounds.Top; y < bounds.Bottom; y += size * 1.3f)
            for (var x = bounds.Left; x < bounds.Right; x += size * 1.5f)
            {
                var center = new Vector2(x, y) + new Vector2(random.NextSingle(), random.NextSingle()) * size;
                var light = 1 - 0.45f * ((x - bounds.Left) / bounds.Width + (y - bounds.Top) / bounds.Height);
                var start = 2.2f + 1.2f * random.NextSingle();
                brush.Stroke(Arc(center, size * 0.8f, start + MathF.PI), Ink.Faded(brush.Tones.Deep, 0.45f), [size * 0.3f]);
                brush.Stroke(Arc(center, size * 0.7f, start), Ink.Faded(brush.Tones.Hi, 0.6f * light * light), [size * 0.22f]);
                brush.Stroke(Arc(center, size * 0.35f, start + 1), Ink.Faded(brush.Tones.Lit, light), [size * 0.15f]);
            }
    }

    static Curve Arc(Vector2 center, float radius, float start) =>
        Curve.Through(Enumerable.Range(0, 5).Select(i => center + radius * new Vector2(MathF.Cos(start + i * 0.65f), MathF.Sin(start + i * 0.65f))));
}
