using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>The cells of a board and the edge slots that neighbours share.</summary>
sealed class BoardGrid(Board board)
{
    /// <summary>Cells lie deeper the higher they are, by one a row, and by this much a column.</summary>
    const float DepthPerColumn = 0.1f;

    Cell[,] cells = new Cell[0, 0];

    public int Width { get; private set; }

    public int Height { get; private set; }

    public CellObject[,] HorizontalCellObjects { get; private set; } = new CellObject[0, 0];

    public CellObject[,] VerticalCellObjects { get; private set; } = new CellObject[0, 0];

    public Cell this[int x, int y] => cells[x, y];

    /// <summary>Makes a grid of empty cells, reusing those of a grid of the same size; returns them row by row from the bottom.</summary>
    public List<Cell> CreateCellsInternal(int width, int height)
    {
        var isSameSize = width == Width && height == Height;
        ClearCells(areReused: isSameSize);
        Width = width;
        Height = height;
        board.ObjectsPool.Init(width * height);
        if (!isSameSize)
            CreateCells();

        board.TilemapUnitsManager.Init();
        CreateEdges();
        return board.Cells().ToList();
    }

    void ClearCells(bool areReused)
    {
        foreach (var cell in cells)
        {
            cell.Clear(deactivate: areReused, areBorderObjectsRemovable: true);
            if (!areReused)
                cell.Owner.Destroy();
        }
    }

    /// <summary>Each new cell draws from the level's random stream, so the order is fixed.</summary>
    void CreateCells()
    {
        cells = new Cell[Width, Height];
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                cells[x, y] = CreateCell(x, y);
    }

    Cell CreateCell(int x, int y)
    {
        var cell = Cell.Create(x, y, board.TilemapUnitsManager, board.Transform);
        cell.IsActiveChanged += static (changed, _) => changed.UpdateTile();
        cell.SpawnerChanged += static changed => changed.UpdateTile();
        cell.Transform.LocalPosition = board.CoordsToLocalPosition(x, y) with { Z = (x + 1) * DepthPerColumn + (y + 1) };
        cell.Transform.LocalScale = Vector3.One;
        return cell;
    }

    void CreateEdges()
    {
        HorizontalCellObjects = NumberedEdges(Width + 1, Height);
        VerticalCellObjects = NumberedEdges(Width, Height + 1);
        foreach (var cell in cells)
        {
            cell.LeftCellObject = HorizontalCellObjects[cell.X, cell.Y];
            cell.RightCellObject = HorizontalCellObjects[cell.X + 1, cell.Y];
            cell.BottomCellObject = VerticalCellObjects[cell.X, cell.Y];
            cell.TopCellObject = VerticalCellObjects[cell.X, cell.Y + 1];
        }
    }

    static CellObject[,] NumberedEdges(int columns, int rows)
    {
        var edges = new CellObject[columns, rows];
        for (var x = 0; x < columns; x++)
            for (var y = 0; y < rows; y++)
                edges[x, y] = new CellObject(x * rows + y + 1);
        return edges;
    }
}
