using System.Numerics;

namespace Content.Pen;

/// <summary>The lines that run between two edges, as strands do in a lock and folds in a skirt.</summary>
sealed class Flow(Curve one, Curve other)
{
    const int Samples = 41;
    const int LinePoints = 9;

    readonly Vector2[] first = one.Even(Samples);
    readonly Vector2[] second = other.Even(Samples);

    public float Width => first.Zip(second, Vector2.Distance).Max();

    /// <summary>Across runs from 0 at the first edge to 1 at the second, along from 0 at their start to 1 at their end.</summary>
    public Vector2 At(float across, float along)
    {
        var position = Math.Clamp(along, 0, 1) * (Samples - 1);
        var index = Math.Min((int)position, Samples - 2);
        return Vector2.Lerp(
            Vector2.Lerp(first[index], first[index + 1], position - index),
            Vector2.Lerp(second[index], second[index + 1], position - index), across);
    }

    public Curve Line(float across, float from, float to) => Curve.Through(Enumerable.Range(0, LinePoints)
        .Select(i => At(across, float.Lerp(Math.Max(from, 0), Math.Min(to, 1), i / (LinePoints - 1f)))));
}
