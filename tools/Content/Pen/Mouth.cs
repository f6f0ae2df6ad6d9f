/*
 * Paints one layer of a mouth from landmark curves, with y growing downwards. The first curve
 * becomes the upper edge and the last the lower one, so a single curve serves as both and means a
 * closed mouth. Paint checks the landmark counts, then picks the layer by the first argument. The
 * lips are placed relative to the edges through Below and Above, which scale by Fullness.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Pen;

/// <summary>
/// One layer of a mouth: shade, lips or inside, each of which has a colour zone of its own. It takes the upper edge of the
/// opening and, unless the mouth is closed, the lower one: five landmarks each, from the far corner to the near one.
/// </summary>
sealed class Mouth(Brush brush, Statement statement)
{
    const int EdgePoints = 5;
    static readonly SKColor seam = new(0xff5c1a2a);

    readonly Curve upper = statement.Curve();
    /// <summary>
    /// Must come after upper, whose Curve() reports a mistake when there is no curve at all.
    /// </summary>
    readonly Curve lower = statement.Curves[^1];

    bool IsOpen => upper != lower;

    /// <summary>
    /// Lips are thinner on an open mouth: with full=1, Below(2, 20) lies 20 units under the edge
    /// when closed and 17 when open.
    /// </summary>
    float Fullness => statement.Option("full", 1f) * (IsOpen ? 0.85f : 1);

    public void Paint()
    {
        if (statement.Curves.Any(edge => edge.Marks.Length != EdgePoints))
            throw statement.Mistake($"edges of {EdgePoints} landmarks each");

        switch (statement.Argument(0))
        {
            case "shade":
                PaintShade();
                break;
            case "lips":
                PaintLips();
                break;
            case "inside":
                PaintInside();
                break;
            default:
                throw statement.Mistake("shade, lips or inside");
        }
    }

    void PaintShade()
    {
        brush.Glow(Below(2, 20) + new Vector2(5, 4), new Vector2(26, 9), Ink.Faded(brush.Tones.Sh, 0.8f));
        brush.Glow(upper[0], new Vector2(7), Ink.Faded(brush.Tones.Sh, 0.7f));
        brush.Glow(upper[4], new Vector2(10), Ink.Faded(brush.Tones.Sh, 0.8f));
        // Only a corner raised more than 8 units above the middle gets a crease: with the middle
        // at y 100, 91 does and 92 does not.
        if (upper[4].Y < upper[2].Y - 8)
            brush.Stroke(Curve.Through(upper[4] + new Vector2(-2, -6), upper[4] + new Vector2(3, -2), upper[4] + new Vector2(5, 4)),
                Ink.Faded(brush.Tones.Deep, 0.8f), [2.4f]);
    }

    void PaintLips()
    {
        var tones = brush.Tones;
        var bottom = Curve.Through(upper[0], Below(1, 13), Below(2, 19), Below(3, 14), upper[4]);
        brush.Fill(Curve.Between(lower.Moved(0, -1), bottom),
            Ink.Linear(lower[2], bottom[2], tones.Sh, tones.Base, tones.Lit, tones.Base), soft: 0.5f);
        // Of these seven landmarks bow[3] is the middle dip, 10.5 high between peaks of 13 and 14.
        var bow = Curve.Through(upper[0], Above(1, -1, 7), Above(2, -9, 13), Above(2, 0, 10.5f), Above(2, 11, 14), Above(3, 2, 8), upper[4]);
        brush.Fill(Curve.Between(bow, upper), Ink.Linear(bow[3], upper[2], tones.Base, tones.Sh), soft: 0.5f);
        var shine = Below(2, 9.5f);
        brush.Stroke(Curve.Through(shine + new Vector2(-13, -2), shine + new Vector2(-3, 0), shine + new Vector2(11, -1)),
            Ink.Faded(SKColors.White, statement.Option("gloss", 0.7f)), [4.4f], soft: 0.7f);
    }

    void PaintInside()
    {
        if (IsOpen)
        {
            var opening = Curve.Between(upper, lower);
            // Doubled because the stroke follows the upper edge and about half of it falls within
            // the opening: teeth=10 strokes 20 wide to show about 10.
            var teeth = statement.Option("teeth", 10f) * 2;
            brush.Fill(opening, seam);
            brush.Inside(opening, inner =>
            {
                inner.Oval(lower[2] + new Vector2(8, 3), new Vector2(25, 0.42f * (lower[2].Y - upper[2].Y)), new SKColor(0xffd85c70));
                inner.Stroke(upper, Ink.Linear(upper[0], upper[4], 0xffe4d0d0, 0xfffffcf8, 0xfffffcf8, 0xffd8bcc0),
                    [teeth * 0.6f, teeth, teeth, teeth, teeth * 0.5f]);
            });
            brush.Stroke(lower, Ink.Faded(seam, 0.7f), [1.8f]);
        }

        brush.Stroke(upper, Ink.Faded(seam, 0.9f), IsOpen ? [2.2f, 1.4f, 1.8f, 1.6f, 3] : [3, 2.2f, 3.4f, 2.4f, 3.6f]);
    }

    Vector2 Below(int index, float depth) => lower[index] + new Vector2(0, depth * Fullness);

    Vector2 Above(int index, float x, float height) => upper[index] + new Vector2(x, -height * Fullness);
}
