namespace Modules.Match3;

/// <summary>Caches for each cell whether it belongs to a layer, until the cell is reset.</summary>
sealed class CellFuncCache(Board board, Func<Cell, bool> cellFunc)
{
    readonly bool?[,] cache = new bool?[board.Width, board.Height];

    /// <summary>False for a null cell.</summary>
    internal bool Call(Cell? cell) => cell is not null && (cache[cell.X, cell.Y] ??= cellFunc(cell));

    internal void Reset(int cellX, int cellY)
    {
        if (board.IsCorrectCellId(cellX, cellY))
            cache[cellX, cellY] = null;
    }
}
