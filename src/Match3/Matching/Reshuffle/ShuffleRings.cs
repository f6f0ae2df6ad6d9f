namespace Modules.Match3;

/// <summary>Orders the cells of a reshuffle in rings around the middle of the level part, one ring for each cell of distance.</summary>
static class ShuffleRings
{
    /// <summary>Every cell with the number of its ring, the middle first. A cell belongs to the first ring that touches its square.</summary>
    public static IEnumerable<(Cell Cell, int Ring)> Order(Board board, List<Cell> cells)
    {
        var centerX = board.PartStartCellCoordinates.x + board.PartWidth / 2;
        var centerY = board.PartStartCellCoordinates.y + board.PartHeight / 2;
        return cells
            .Select(cell => (Cell: cell, Ring: (int)float.Hypot(ToNearEdge(cell.X - centerX), ToNearEdge(cell.Y - centerY))))
            .OrderBy(entry => entry.Ring);
    }

    static float ToNearEdge(int cellsFromCenter) => MathF.Max(Math.Abs(cellsFromCenter) - 0.5f, 0);
}
