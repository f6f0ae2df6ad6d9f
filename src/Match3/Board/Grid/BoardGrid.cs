using System.Numerics;
using Engine;

namespace Modules.Match3;

/// <summary>The cells of a board and the edge slots that neighbours share.</summary>
sealed class BoardGrid(Board board)
{
    /// <summary>A cell's z grows by 1 for each row and by this much for each column.</summary>
    const float DepthPerColumn = 0.1f;

    Cell[,] cells = new Cell[0, 0];

    public Cell this[int x, int y] => cells[x, y];

    /// <summary>Makes a grid of empty cells, reusing those of a grid of the same size; returns them row by row from the bottom.</summary>
    public List<Cell> CreateCellsInternal(int width, int height)
    {
        var isSameSize = width == cells.GetLength(0) && height == cells.GetLength(1);
        ClearCells(areReused: isSameSize);
        board.Width = width;
        board.Height = height;
        board.Owner.Find<ObjectsPool>()?.Init(width * height);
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
        cells = new Cell[board.Width, board.Height];
        for (var y = 0; y < board.Height; y++)
            for (var x = 0; x < board.Width; x++)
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
        board.HorizontalCellObjects = NumberedEdges(board.Width + 1, board.Height);
        board.VerticalCellObjects = NumberedEdges(board.Width, board.Height + 1);
        foreach (var cell in cells)
        {
            cell.LeftCellObject = board.HorizontalCellObjects[cell.X, cell.Y];
            cell.RightCellObject = board.HorizontalCellObjects[cell.X + 1, cell.Y];
            cell.BottomCellObject = board.VerticalCellObjects[cell.X, cell.Y];
            cell.TopCellObject = board.VerticalCellObjects[cell.X, cell.Y + 1];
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
