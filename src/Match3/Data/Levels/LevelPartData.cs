using Engine;

namespace Modules.Match3.Data;

/// <summary>A rectangle of cells that is played before or after others of its level.</summary>
public class LevelPartData
{
    public Vector2Int BottomLeftCellCoordinates;
    public Vector2Int TopRightCellCoordinates;

    public LevelPartData() { }

    public LevelPartData(Cell bottomLeftCell, Cell topRightCell)
    {
        BottomLeftCellCoordinates = new Vector2Int(bottomLeftCell.X, bottomLeftCell.Y);
        TopRightCellCoordinates = new Vector2Int(topRightCell.X, topRightCell.Y);
    }

    public int PartWidth => TopRightCellCoordinates.x - BottomLeftCellCoordinates.x + 1;

    public int PartHeight => TopRightCellCoordinates.y - BottomLeftCellCoordinates.y + 1;

    public bool DoesContainCell(int x, int y) =>
        x >= BottomLeftCellCoordinates.x && x <= TopRightCellCoordinates.x
            && y >= BottomLeftCellCoordinates.y && y <= TopRightCellCoordinates.y;

    public bool DoesContainCell(Cell cell) => DoesContainCell(cell.X, cell.Y);

    /// <summary>The cell's coordinates from the part's bottom-left corner.</summary>
    public void GetCellLocalIds(Cell cell, out int x, out int y)
    {
        x = cell.X - BottomLeftCellCoordinates.x;
        y = cell.Y - BottomLeftCellCoordinates.y;
    }
}
