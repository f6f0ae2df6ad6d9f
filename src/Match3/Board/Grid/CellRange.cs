namespace Modules.Match3;

/// <summary>A rectangle of cells that foreach walks row by row, left to right, without allocating.</summary>
public struct CellRange
{
    readonly BoardGrid grid;
    readonly int startX;
    readonly int endX;
    readonly int rowStep;
    int x;
    int y;
    int cellsLeft;

    internal CellRange(BoardGrid grid, (int startX, int startY, int width, int height) bounds, bool isTopDown)
    {
        this.grid = grid;
        startX = bounds.startX;
        endX = bounds.startX + bounds.width;
        rowStep = isTopDown ? -1 : 1;
        x = startX - 1;
        y = isTopDown ? bounds.startY + bounds.height - 1 : bounds.startY;
        cellsLeft = bounds.width * bounds.height;
    }

    public readonly Cell Current => grid[x, y];

    public readonly CellRange GetEnumerator() => this;

    public bool MoveNext()
    {
        if (++x == endX)
        {
            x = startX;
            y += rowStep;
        }
        return cellsLeft-- > 0;
    }

    public readonly bool Any(Func<Cell, bool> predicate)
    {
        foreach (var cell in this)
            if (predicate(cell))
                return true;
        return false;
    }

    public readonly List<Cell> ToList()
    {
        var cells = new List<Cell>();
        Visit(cells.Add);
        return cells;
    }

    internal readonly void Visit(Action<Cell>? action)
    {
        foreach (var cell in this)
            action?.Invoke(cell);
    }
}
