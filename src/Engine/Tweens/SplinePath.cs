/*
 * Turns waypoints into a polyline and finds points on it by distance, so that equal steps of the
 * fraction cover equal lengths. The constructor fills two parallel lists through Add: the points,
 * and the path length up to each. At searches the lengths and interpolates within the segment
 * found.
 */
using System.Numerics;

namespace Engine.Tweens;

/// <summary>A path through points, parameterized by arc length.</summary>
sealed class SplinePath
{
    /// <summary>Segments between two points of a smooth path.</summary>
    const int Parts = 10;

    readonly List<Vector3> points;
    readonly List<float> lengths;

    internal SplinePath(Vector3[] through, bool isSmooth)
    {
        // Four smooth points give 3 * 10 + 1 = 31 entries; skipped duplicates leave fewer.
        var count = isSmooth ? (through.Length - 1) * Parts + 1 : through.Length;
        points = new List<Vector3>(count);
        lengths = new List<float>(count);
        Add(through[0]);
        for (var i = 1; i < through.Length; i++)
            if (isSmooth)
                AddSegment(through[Math.Max(i - 2, 0)], through[i - 1], through[i], through[Math.Min(i + 1, through.Length - 1)]);
            else
                Add(through[i]);
    }

    /// <summary>The point at a fraction of the length; extrapolated linearly beyond the ends.</summary>
    internal Vector3 At(float fraction)
    {
        var length = lengths[^1] * fraction;
        var index = lengths.BinarySearch(length);
        // A miss yields the complement of the next larger index. With lengths 0, 3, 7 and fraction
        // 0.5, the length 3.5 gives index 2 and a share of 0.5 / 4. The clamp picks the first or
        // last segment for fractions outside 0 to 1.
        index = Math.Clamp(index < 0 ? ~index : index, 1, Math.Max(points.Count - 1, 1));
        if (index >= points.Count)
            return points[0];

        var span = lengths[index] - lengths[index - 1];
        return Vector3.Lerp(points[index - 1], points[index], (length - lengths[index - 1]) / span);
    }

    /// <summary>Adds the Catmull-Rom segment from b to c.</summary>
    void AddSegment(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        for (var part = 1; part < Parts; part++)
        {
            var t = part / (float)Parts;
            Add(0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
        }

        Add(c);
    }

    void Add(Vector3 point)
    {
        var step = points.Count == 0 ? 0 : Vector3.Distance(points[^1], point);
        // A repeated point would create a segment of zero length, and At divides by that length.
        if (points.Count > 0 && step == 0)
            return;

        lengths.Add(points.Count == 0 ? 0 : lengths[^1] + step);
        points.Add(point);
    }
}
