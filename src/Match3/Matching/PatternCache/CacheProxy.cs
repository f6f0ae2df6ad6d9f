namespace Modules.Match3.PatternCache;

/// <summary>The cached query results for every cell of a board, for one class of pattern.</summary>
public class CacheProxy
{
    readonly CellCache[,] cache;
    readonly Board board;
    readonly Action<int, int> discardCell;

    public CacheProxy(Board board)
    {
        this.board = board;
        discardCell = (x, y) => this[x, y].Discard();
        cache = new CellCache[board.Width, board.Height];
        Foreach((x, y) => cache[x, y] = new CellCache(board[x, y]), isLevelPart: false);
    }

    public CellCache this[int x, int y] => cache[x, y];

    /// <summary>Visits the board or its current part column by column, each from the bottom.</summary>
    public void Foreach(Action<int, int> action, bool isLevelPart)
    {
        var (startX, startY, width, height) = board.GetForeachBounds(isLevelPart);
        for (var x = startX; x < startX + width; x++)
            for (var y = startY; y < startY + height; y++)
                action(x, y);
    }

    /// <summary>Invalidates the results for the current level part.</summary>
    public void Discard() => Foreach(discardCell, isLevelPart: true);
}
