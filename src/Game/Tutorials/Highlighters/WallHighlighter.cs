using System.Numerics;
using Engine;
using Modules.Match3;
using Quenlith.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>The walls of the level part in play. Walls that continue each other share a hole.</summary>
public sealed class WallHighlighter : BaseHighliter
{
    const float Length = 1.1f * Cell.Size;
    const float Thickness = 0.4f * Cell.Size;

    public override IEnumerable<Vector3[]> GetGetPolygons()
    {
        var rects = FetchWallRects();
        RectCombiner.CombineWallRects(rects);
        return rects.Select(SquareOutline.CornersOf);
    }

    static List<Rect> FetchWallRects() => [.. PartCells.Select(WallOf).OfType<Wall>().Select(RectOf)];

    static Wall? WallOf(Cell cell) => cell.RightCellObject.Wall ?? cell.LeftCellObject.Wall ?? cell.TopCellObject.Wall ?? cell.BottomCellObject.Wall;

    static Rect RectOf(Wall wall) => Rect.Around(
        BoardSpace.ToInterface(wall.Transform.Position).AsVector2(),
        wall.Direction is Direction.Left or Direction.Right ? new Vector2(Thickness, Length) : new Vector2(Length, Thickness));
}
