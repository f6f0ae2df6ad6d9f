using System.Numerics;
using Engine;
using Modules.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>One rectangle around a range of cells, so that it also shows the exits and teleports that stick out of them.</summary>
public sealed class CellRangeHighlighter : BaseHighliter
{
    public Vector2Int lowerLeft;
    public Vector2Int upperRight;

    /// <summary>How far the rectangle reaches below the range, in cells.</summary>
    public float overhang;

    public override IEnumerable<Vector3[]> GetGetPolygons()
    {
        var cellSize = new Vector2(2 * Board.HalfCellSize());
        var first = CentreOf(lowerLeft) - Vector2.UnitY * overhang * cellSize;
        return [SquareOutline.CornersOf(Rect.Around(first, cellSize).Join(Rect.Around(CentreOf(upperRight), cellSize)))];
    }

    static Vector2 CentreOf(Vector2Int place) =>
        BoardSpace.ToInterface(Board.Transform.TransformPoint(Board.CoordsToLocalPosition(place.x, place.y))).AsVector2();
}
