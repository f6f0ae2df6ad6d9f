using System.Numerics;
using Engine;

namespace Quenlith.Match3.Fading;

/// <summary>Finds the outer boundary of a group of equal squares on a grid. Gaps inside the group count as part of it.</summary>
public static class SquareOutline
{
    const int Corners = 4;

    /// <summary>Clockwise from the lower left.</summary>
    public static Vector3[] CornersOf(Rect rect) =>
        [new(rect.Min, 0), new(rect.Min.X, rect.Max.Y, 0), new(rect.Max, 0), new(rect.Max.X, rect.Min.Y, 0)];

    /// <summary>
    /// All corners on the boundary, clockwise from the lower left one of the lowest row. The squares may come in any order and
    /// more than once, and may touch at a corner only.
    /// </summary>
    public static List<Vector3> Around(IReadOnlyList<PolygonPartInfo> squares)
    {
        if (squares.Count == 0)
            return [];

        var start = squares.MinBy(square => (MathF.Round(square.borderPoints[0].Y - squares[0].borderPoints[0].Y), square.borderPoints[0].X))!;
        List<Vector3> outline = [];
        var edge = (Square: start, Corner: 0);
        do
        {
            outline.Add(edge.Square.borderPoints[edge.Corner]);
            edge = NextEdge(squares, edge.Square, edge.Corner);
        }
        while (start.CornerAt(edge.Square.borderPoints[edge.Corner]) != 0 && outline.Count < Corners * squares.Count);

        return outline;
    }

    /// <summary>An edge is a square with the corner that it starts at. Of those that go on from its end, the leftmost is on the boundary.</summary>
    static (PolygonPartInfo Square, int Corner) NextEdge(IReadOnlyList<PolygonPartInfo> squares, PolygonPartInfo square, int corner)
    {
        var turningRight = (corner + 1) % Corners;
        var turningLeft = (corner + Corners - 1) % Corners;
        var end = square.borderPoints[turningRight];
        foreach (var next in (int[])[turningLeft, corner])
            if (squares.FirstOrDefault(other => other.CornerAt(end) == next) is { } neighbour)
                return (neighbour, next);

        return (square, turningRight);
    }
}
