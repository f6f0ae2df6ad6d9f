namespace Modules.Match3.Data;

/// <summary>The board of a level: its cells and what stands on their edges.</summary>
public class BoardData
{
    public ushort Width;
    public ushort Height;

    /// <summary>Row by row from the bottom: the cell in column x and row y has the index x + y * <see cref="Width"/>.</summary>
    public CellData[]? Cells;

    /// <summary>The edges between columns, [Width + 1, Height]. A border object is placed by its own fields, not by its slot.</summary>
    public CellObjectData?[,]? HorizontalCellObjectDatas;

    /// <summary>The edges between rows, [Width, Height + 1].</summary>
    public CellObjectData?[,]? VerticalCellObjectDatas;

    public BoardData() { }

    /// <summary>A blank board of active cells without content and edges without objects.</summary>
    public BoardData(ushort width, ushort height)
    {
        Width = width;
        Height = height;
        Cells = [.. Enumerable.Range(0, width * height).Select(_ => new CellData())];
        HorizontalCellObjectDatas = EmptyEdges(width + 1, height);
        VerticalCellObjectDatas = EmptyEdges(width, height + 1);
    }

    /// <summary>A snapshot of a live board.</summary>
    public BoardData(Board board)
    {
        Width = (ushort)board.Width;
        Height = (ushort)board.Height;
        Cells = [.. board.Cells().ToList().Select(cell => new CellData(cell))];
        HorizontalCellObjectDatas = Snapshot(board.HorizontalCellObjects);
        VerticalCellObjectDatas = Snapshot(board.VerticalCellObjects);
    }

    /// <summary>A snapshot of what stands on an edge; null for nothing.</summary>
    public static BorderObjectData? CreateBorderData(CellObject? cellObject) => cellObject?.BorderObject switch
    {
        Teleport teleport => new TeleportObjectData(teleport),
        Wall wall => new WallObjectData(wall),
        ArtifactExit exit => new ArtifactExitObjectData(exit),
        _ => null,
    };

    public CellData CellAt(int x, int y) => Cells![x + y * Width];

    /// <summary>The slot on one side of a cell, which it shares with its neighbour there. Both edge grids must be present.</summary>
    public CellObjectData EdgeAt(int x, int y, Direction side) => side switch
    {
        Direction.Left => HorizontalCellObjectDatas![x, y]!,
        Direction.Right => HorizontalCellObjectDatas![x + 1, y]!,
        Direction.Down => VerticalCellObjectDatas![x, y]!,
        Direction.Up => VerticalCellObjectDatas![x, y + 1]!,
        _ => throw new ArgumentOutOfRangeException(nameof(side), side, "An edge lies on exactly one side of a cell."),
    };

    public void Foreach(Action<CellData>? action)
    {
        if (action is not null)
            foreach (var cell in Cells ?? [])
                action(cell);
    }

    /// <summary>Stops after the first cell for which the function is true.</summary>
    public void Foreach(Func<CellData, bool> func)
    {
        foreach (var cell in Cells ?? [])
            if (func(cell))
                return;
    }

    static CellObjectData[,] Snapshot(CellObject[,] edges)
    {
        var records = EmptyEdges(edges.GetLength(0), edges.GetLength(1));
        for (var x = 0; x < edges.GetLength(0); x++)
            for (var y = 0; y < edges.GetLength(1); y++)
                records[x, y].BorderObjectData = CreateBorderData(edges[x, y]);
        return records;
    }

    static CellObjectData[,] EmptyEdges(int columns, int rows)
    {
        var edges = new CellObjectData[columns, rows];
        for (var x = 0; x < columns; x++)
            for (var y = 0; y < rows; y++)
                edges[x, y] = new CellObjectData();
        return edges;
    }
}
