using Engine;
using Modules.Match3;

namespace Quenlith.BoardAnalysis;

/// <summary>Walks clockwise along the boundary cells of a region, or of the current level part.</summary>
public class CellPolygonCreator
{
    /// <summary>Clockwise, from the left.</summary>
    static readonly Vector2Int[] turnsList = [new(-1, 0), new(-1, 1), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1)];

    protected readonly Board board;

    /// <summary>Each search begins this many eighths of a turn counter-clockwise of the last step.</summary>
    readonly int normalPositionInTurnList;

    List<Cell>? region;

    /// <param name="normal">The direction in which the walk sets out: up.</param>
    public CellPolygonCreator(Board board, Vector2Int normal)
    {
        this.board = board;
        normalPositionInTurnList = Array.IndexOf(turnsList, normal);
        if (normalPositionInTurnList < 0)
            Log.Error("CellPolygonCreator: wrong normal!");
    }

    public Cell? StartCell => region is null ? DefaultStartCell : LeftBottomRegionCell;

    Cell? LeftBottomRegionCell => region?.MinBy(cell => (cell.Y, cell.X));

    Cell? DefaultStartCell => board.Cells(isLevelPart: true).ToList().FirstOrDefault(cell => cell.IsActiveAndNotSpawner);

    public void SetRegion(List<Cell> cellsRegion) => region = cellsRegion;

    /// <summary>The boundary cells up to the first return to the start. On a thin arm a cell comes twice.</summary>
    public List<Cell> SearchPolygonCells()
    {
        if (StartCell is not { } start)
        {
            Log.Error("CellPolygonCreator: Start cell not found!");
            return [];
        }

        List<Cell> cells = [start];
        var firstTurn = 0;
        var mostSteps = board.PartWidth * board.PartHeight * turnsList.Length;
        while (StepFrom(cells[^1], ref firstTurn) is { } next && next != start && cells.Count < mostSteps)
            cells.Add(next);
        return cells;
    }

    protected virtual bool IsCellCoordinatesSuitable(int x, int y) => board.IsCellInLevelPart(x, y) && region?.Contains(board[x, y]) != false;

    Cell? StepFrom(Cell cell, ref int firstTurn)
    {
        for (var turn = firstTurn; turn < firstTurn + turnsList.Length; turn++)
        {
            var (x, y) = new Vector2Int(cell.X, cell.Y) + turnsList[turn % turnsList.Length];
            if (!IsCellCoordinatesSuitable(x, y) || !board[x, y].IsActiveAndNotSpawner)
                continue;

            firstTurn = (turn - normalPositionInTurnList + turnsList.Length) % turnsList.Length;
            return board[x, y];
        }

        return null;
    }
}
