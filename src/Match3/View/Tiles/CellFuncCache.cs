using Engine;

namespace Modules.Match3;

/// <summary>Remembers for each cell whether it belongs to a layer, until the cell is reset.</summary>
sealed class CellFuncCache(Board board, Func<Cell, bool> cellFunc)
{
    readonly bool?[,] cache = new bool?[board.Width, board.Height];

    /// <summary>False where the board has no cell.</summary>
    internal bool Call(Vector2Int place) =>
        board.IsCorrectCellId(place.x, place.y) && (cache[place.x, place.y] ??= board[place.x, place.y] is { } cell && cellFunc(cell));

    internal void Reset(int cellX, int cellY)
    {
        if (board.IsCorrectCellId(cellX, cellY))
            cache[cellX, cellY] = null;
    }
}
