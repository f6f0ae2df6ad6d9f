/*
 * Computes points on Bézier curves from a parameter t, where 0 gives the start and 1 the end, and
 * samples whole curves into arrays. The curve methods hand a point formula to Sample, which spaces
 * t evenly. A quadratic curve without curviness is sampled as a line, and a cubic one whose pivots
 * nearly coincide as a quadratic.
 */
using System.Numerics;
using Modules.Geometry;

namespace Modules;

/// <summary>Linear, quadratic and cubic Bézier curves. Sampled curves exclude the start point and include the end point.</summary>
public static class Bezier
{
    public static Vector3 GetLinearPoint(Vector3 start, Vector3 end, float t) => start + t * (end - start);

    public static Vector3 GetQuadraticPoint(Vector3 start, Vector3 end, Vector3 pivot, float t)
    {
        // The weights add up to 1: t = 0.5 gives 0.25, 0.5 and 0.25. As t is not clamped, values
        // outside 0 to 1 extrapolate.
        var u = 1 - t;
        return u * u * start + u * 2 * t * pivot + t * t * end;
    }

    public static Vector3 GetCubicPoint(Vector3 start, Vector3 end, Vector3 pivot1, Vector3 pivot2, float t)
    {
        var u = 1 - t;
        return u * (u * u) * start + u * (u * 3) * t * pivot1 + u * 3 * t * t * pivot2 + t * t * t * end;
    }

    public static Vector3[] GetLinearCurve(Vector3 start, Vector3 end, int pointsCount) =>
        Sample(pointsCount, t => GetLinearPoint(start, end, t));

    public static Vector3[] GetQuadraticCurve(Vector3 start, Vector3 end, Vector3 pivot, int pointsCount) =>
        Sample(pointsCount, t => GetQuadraticPoint(start, end, pivot, t));

    /// <summary>
    /// A curve that bends to the right of its direction. The control point's offset is half the distance times the curviness.
    /// </summary>
    public static Vector3[] GetQuadraticCurve(Vector3 start, Vector3 end, float curviness, int pointsCount)
    {
        var mid = start + (end - start) / 2;
        var across = new Vector2(mid.X - end.X, mid.Y - end.Y);
        var length = across.Length();
        // The length is a divisor below, and it is zero when the ends differ only in Z.
        if (curviness == 0 || length == 0)
            return GetLinearCurve(start, end, pointsCount);

        var distance = Vector3.Distance(start, end) / 2 * curviness;
        // From (0, 0) to (10, 0) with curviness 1, distance is 5 and the pivot (5, -5); a negative
        // curviness mirrors it to (5, 5). The pivot's Z is 0 whatever the ends have.
        var pivot = new Vector3(mid.X - distance * across.Y / length, mid.Y + distance * across.X / length, 0);
        return GetQuadraticCurve(start, end, pivot, pointsCount);
    }

    public static Vector3[] GetCubicCurve(Vector3 start, Vector3 end, Vector3 pivot1, Vector3 pivot2, int points) =>
        pivot1.IsNearly(pivot2)
            ? GetQuadraticCurve(start, end, pivot1, points)
            : Sample(points, t => GetCubicPoint(start, end, pivot1, pivot2, t));

    static Vector3[] Sample(int count, Func<float, Vector3> pointAt)
    {
        var step = 1f / count;
        var points = new Vector3[count];
        // Using i + 1 skips the start: a count of 4 samples t at 0.25, 0.5, 0.75 and 1. A count of
        // 0 gives an empty array.
        for (var i = 0; i < count; i++)
            points[i] = pointAt(step * (i + 1));
        return points;
    }
}
