using System.Numerics;
using Engine;

namespace Quenlith.Match3.Fading;

/// <summary>One square of a hole. Two at the same position are equal.</summary>
public sealed class PolygonPartInfo(Vector2Int cellCoordinates, Vector3 center, float halfSize)
{
    const float Tolerance = 0.01f;

    public readonly Vector2Int cellCoordinates = cellCoordinates;

    /// <summary>Clockwise from the lower left.</summary>
    public readonly Vector3[] borderPoints = SquareOutline.CornersOf(Rect.Around(center.AsVector2(), new Vector2(2 * halfSize)));

    public static bool operator ==(PolygonPartInfo? a, PolygonPartInfo? b) => Equals(a, b);

    public static bool operator !=(PolygonPartInfo? a, PolygonPartInfo? b) => !Equals(a, b);

    /// <summary>The index of its corner at a point, or -1.</summary>
    public int CornerAt(Vector3 point) =>
        Array.FindIndex(borderPoints, corner => MathF.Abs(corner.X - point.X) <= Tolerance && MathF.Abs(corner.Y - point.Y) <= Tolerance);

    public override bool Equals(object? obj) =>
        obj is PolygonPartInfo other && cellCoordinates == other.cellCoordinates && borderPoints.All(other.borderPoints.Contains);

    public override int GetHashCode() => cellCoordinates.GetHashCode();

    public override string ToString() => $"PolygonPartInfo in {cellCoordinates.x}, {cellCoordinates.y}";
}
