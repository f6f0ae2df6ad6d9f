using System.Numerics;
using SkiaSharp;

namespace Content.Pen;

/// <summary>
/// One layer of an eye: shade, ball or lashes, each of which has a colour zone of its own. It takes the upper and the lower lid
/// of the wide open eye, five landmarks each from the inner corner to the outer one on the right, and closes them for a mood.
/// </summary>
sealed class Eye
{
    const int LidPoints = 5;
    static readonly SKColor dark = SKColors.Black;

    readonly Brush brush;
    readonly Statement statement;
    readonly Vector2[] open;
    readonly Vector2[] upper;
    readonly Vector2[] lower;
    readonly float lid;
    readonly float lashes;

    public Eye(Brush brush, Statement statement)
    {
        if (statement.Curves is not [{ Marks.Length: LidPoints } top, { Marks.Length: LidPoints } bottom])
            throw statement.Mistake($"two lids of {LidPoints} landmarks each");

        this.brush = brush;
        this.statement = statement;
        lid = statement.Option("lid", 0f);
        lashes = statement.Option("lashes", 1f);
        open = [.. top.Marks.Select(mark => mark.Point)];
        var low = statement.Option("low", 0f);
        var slant = statement.Option("slant", 0f);
        lower = [.. open.Select((point, i) => Vector2.Lerp(bottom[i], point, low))];
        upper = [.. open.Select((point, i) => Vector2.Lerp(point, lower[i], Math.Min(1, lid + slant * (2 - i))))];
    }

    bool IsShut => lid >= 1;

    public void Paint()
    {
        switch (statement.Argument(0))
        {
            case "shade":
                PaintShade();
                break;
            case "ball":
                PaintBall();
                break;
            case "lashes":
                PaintLashes();
                break;
            default:
                throw statement.Mistake("shade, ball or lashes");
        }
    }

    void PaintShade()
    {
        var crease = Curve.Through(open.Select((point, i) => Vector2.Lerp(point, upper[i], 0.3f) + new Vector2(1, i is 0 or 4 ? -8 : -10)));
        var strength = statement.Option("shadow", 0.3f);
        brush.Fill(Curve.Between(crease.Moved(4, -5), Curve.Through(upper)),
            Ink.Linear(open[0], open[4], Ink.Faded(dark, strength * 0.3f), Ink.Faded(dark, strength * 0.6f), Ink.Faded(dark, strength * 1.5f)),
            soft: 3.5f);
        brush.Stroke(crease, Ink.Faded(dark, IsShut ? 0.15f : 0.5f), [2.2f]);
        if (IsShut)
            return;

        brush.Stroke(Curve.Through(lower).Moved(1, 4), Ink.Faded(dark, strength * 0.7f), [0, 3, 6, 9, 8], soft: 2.5f);
        brush.Stroke(Curve.Through(lower).Moved(0, 0.6f), Ink.Faded(dark, 0.5f + 0.35f * lashes), [0.6f, 1.2f, 1.8f, 3, 4]);
    }

    void PaintBall()
    {
        if (IsShut)
            return;

        var white = Curve.Between(Curve.Through(upper), Curve.Through(lower));
        brush.Fill(white, new SKColor(0xfffffbf8));
        brush.Inside(white, inner =>
        {
            inner.Glow(open[0], new Vector2(10), new SKColor(0xc0f0a0a0));
            inner.Glow(open[4], new Vector2(20), new SKColor(0x80c8b0c8));
            var center = statement.Option("iris", Vector2.Zero) + statement.Option("gaze", Vector2.Zero) * new Vector2(Side, 1);
            var radius = statement.Option("size", 25f) * statement.Option("narrow", 1f);
            PaintIris(center, radius);
            inner.Stroke(Curve.Through(upper).Moved(0, 2), new SKColor(0x58401838), [8, 16, 19, 16, 10], soft: 1.5f);
            var spark = new Vector2(center.X - Side * radius * 0.38f, Math.Max(center.Y - radius * 0.34f, upper[2].Y + 10));
            inner.Oval(spark, new Vector2(0.25f, 0.23f) * radius, SKColors.White);
            inner.Oval(center + new Vector2(Side * 0.45f, 0.36f) * radius, new Vector2(0.1f * radius), Ink.Faded(SKColors.White, 0.85f));
        });
    }

    /// <summary>-1 for an eye that is painted mirrored, so that its gaze and its sparks agree with the other's.</summary>
    float Side => statement.Option("side", 1f);

    void PaintIris(Vector2 center, float radius)
    {
        var tones = brush.Tones;
        var down = new Vector2(0, radius);
        brush.Oval(center, new Vector2(radius), tones.Line);
        brush.Oval(center, new Vector2(radius - 2.2f), Ink.Linear(center - down * 0.8f, center + down, tones.Deep, tones.Base, tones.Lit));
        brush.Glow(center + down * 0.6f, new Vector2(0.66f, 0.34f) * radius, tones.Hi);
        for (var angle = 0f; angle < MathF.Tau; angle += MathF.Tau / 18)
        {
            var ray = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
            brush.Stroke(Curve.Through(center + ray * 0.4f, center + ray * 0.92f), Ink.Faded(tones.Deep, 0.25f), [1.4f]);
        }

        brush.Oval(center, new Vector2(radius * 0.47f), new SKColor(0xff1a0c14));
    }

    void PaintLashes()
    {
        var line = Curve.Through(upper.Select((point, i) => point - new Vector2(0, i is 0 or 4 ? 0 : 2)));
        var weight = 0.56f + 0.44f * lashes;
        brush.Stroke(line, dark, [1, 5 * weight, 8 * weight, 10.5f * weight, 7 * weight]);
        var corner = upper[4];
        var points = line.Even(16);
        var lift = IsShut ? 0.1f : 1;
        var wing = corner + new Vector2(3 + 14 * lashes, 3 - 15 * lashes * lift);
        brush.Fill(new Curve([Landmark.Corner(points[12]), corner + new Vector2(2, -6 * weight), Landmark.Corner(wing),
            Vector2.Lerp(corner, wing, 0.5f) + new Vector2(1, 3), Landmark.Corner(corner + new Vector2(-4, 5))]), dark);
        if (lashes < 0.5f)
            return;

        var outwards = IsShut && statement.Option("low", 0f) < 0.5f ? -1 : 1;
        for (var i = 0; i < 3; i++)
        {
            var root = points[13 - i];
            var length = (17 - 4 * i) * lashes;
            var bend = root + new Vector2(0.55f, -0.3f * outwards) * length;
            var tip = root + new Vector2(0.9f, -0.9f * outwards) * length;
            brush.Stroke(Curve.Through(root, bend, tip), dark, [7, 3.4f, 0]);
        }
    }
}
