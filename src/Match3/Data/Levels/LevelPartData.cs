using Engine;

namespace Modules.Match3.Data;

/// <summary>A rectangle of cells that is played before or after others of its level.</summary>
public class LevelPartData
{
    public Vector2Int BottomLeftCellCoordinates;
    public Vector2Int TopRightCellCoordinates;

    public int PartWidth => TopRightCellCoordinates.x - BottomLeftCellCoordinates.x + 1;

    public int PartHeight => TopRightCellCoordinates.y - BottomLeftCellCoordinates.y + 1;

    public bool DoesContainCell(int x, int y) =>
        x >= BottomLeftCellCoordinates.x && x <= TopRightCellCoordinates.x
            && y >= BottomLeftCellCoordinates.y && y <= TopRightCellCoordinates.y;
}
