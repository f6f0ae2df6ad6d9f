/*
 * Builds a skirt's outline from two sides and a computed hem, then paints its children and shades
 * the folds over them. Positions are given as across (0 left, 1 right) and along (0 top, 1 hem),
 * which the local At turns into points. The hem travels in the brush, where HemAround finds it for
 * trims, so these have to be painted with a brush that carries one.
 */
using System.Numerics;

namespace Content.Pen;

/// <summary>Cloth that hangs in folds between two sides, down to a waved hem.</summary>
static class Skirts
{
    /// <summary>Takes the left and the right side, each from the top down. The hem sags between their ends.</summary>
    public static void Skirt(Brush brush, Statement statement)
    {
        var flow = new Flow(statement.Curve(0), statement.Curve(1));
        // Seeded so that a statement paints the same folds each time. The creases draw their
        // numbers first and the folds afterwards; changing that order changes existing skirts.
        var random = new Random((int)statement.Option("seed", 1f));
        var count = (int)statement.Option("folds", 5f);
        var sag = statement.Option("sag", 50f);
        var wave = statement.Option("wave", 16f);
        // The jitter is at most a quarter of a fold either way, so creases stay in order: with 5
        // folds, crease 1 lies between 0.15 and 0.25 before foreshortening.
        float[] creases = [0, .. Enumerable.Range(1, count - 1).Select(i => Foreshorten((i + (random.NextSingle() - 0.5f) * 0.5f) / count)), 1];

        var hem = HemOf(creases, across => At(across, 1), wave);
        var shape = Curve.Joined(statement.Curve(0), hem, statement.Curve(1).Reversed());
        Forms.Rounded(brush with { Hem = hem }, shape, statement, inner =>
        {
            Drawing.Paint(inner, statement.Children);
            for (var i = 0; i < count; i++)
                PaintFold(inner, At, creases[i], creases[i + 1], start: random.NextSingle() * 0.3f, statement.Option("gloss", 0.3f));
        });

        // The parabola is 0 at both sides, so the hem meets their ends, and 1 in the middle:
        // sag=50 lowers the hem by 50 at across 0.5 and by 37.5 at 0.25.
        Vector2 At(float across, float along) => flow.At(across, along) + new Vector2(0, sag * along * 4 * across * (1 - across));
    }

    /// <summary>A trim that follows the hem at some height.</summary>
    public static void Hem(Brush brush, Statement statement) =>
        brush.Wire(HemAround(brush, statement), brush.InkOf(statement.Argument(0), statement), statement.Number(1), statement.Option("dash", 0f));

    public static Curve HemAround(Brush brush, Statement statement) =>
        brush.Hem?.Moved(0, -statement.Option("up", 0f)) ?? throw statement.Mistake($"a skirt around '{statement.Command}'");

    /// <summary>Folds crowd towards the sides, where the cloth turns away.</summary>
    static float Foreshorten(float fraction) => float.Lerp(fraction, (1 - MathF.Cos(MathF.PI * fraction)) / 2, 0.4f);

    /// <summary>
    /// The hem returns to its unwaved height at the creases and dips between them, by 16 and 12.8
    /// for wave=16.
    /// </summary>
    static Curve HemOf(float[] creases, Func<float, Vector2> at, float wave)
    {
        List<Vector2> points = [at(0)];
        for (var i = 1; i < creases.Length; i++)
        {
            points.Add(at(float.Lerp(creases[i - 1], creases[i], 0.3f)) + new Vector2(0, wave));
            points.Add(at(float.Lerp(creases[i - 1], creases[i], 0.68f)) + new Vector2(0, wave * 0.8f));
            points.Add(at(creases[i]));
        }

        return Curve.Through(points);
    }

    /// <summary>A ridge of light, and a shadow that widens down the crease to its right.</summary>
    static void PaintFold(Brush brush, Func<float, float, Vector2> at, float left, float right, float start, float gloss)
    {
        var tones = brush.Tones;
        var width = Vector2.Distance(at(left, 1), at(right, 1));
        brush.Stroke(Line(0.32f, 0.04f), Ink.Faded(tones.Hi, gloss), [0, width * 0.2f, width * 0.3f, width * 0.2f], soft: width * 0.07f);
        brush.Stroke(Line(0.86f, start * 0.5f), Ink.Faded(tones.Sh, 0.5f), [0, width * 0.3f, width * 0.5f], soft: width * 0.05f);
        // The last fold ends at the skirt's side, where there is no crease to darken. The
        // comparison is exact because the last crease is the literal 1.
        if (right == 1)
            return;

        brush.Stroke(Line(0.96f, start + 0.1f), Ink.Faded(tones.Deep, 0.5f), [0, width * 0.1f, width * 0.22f], soft: 0.6f);
        brush.Stroke(Line(1.06f, start + 0.2f), Ink.Faded(tones.Line, 0.45f), [0, 1.6f, 2.4f]);
        brush.Stroke(Curve.Through(at(right, 0), at(right, 0.07f), at(right, 0.16f)), Ink.Faded(tones.Deep, 0.55f), [4, 2.5f, 0]);

        // The final point mirrors the one at 0.95 across the hem, so the stroke runs past the hem
        // instead of ending short of it.
        Curve Line(float fraction, float from)
        {
            var across = float.Lerp(left, right, fraction);
            return Curve.Through([.. Enumerable.Range(0, 5).Select(i => at(across, float.Lerp(from, 0.95f, i / 4f))),
                2 * at(across, 1) - at(across, 0.95f)]);
        }
    }
}
