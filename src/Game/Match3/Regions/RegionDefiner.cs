using Engine;
using Modules.Match3;

namespace Quenlith.BoardAnalysis;

/// <summary>Splits cells of the board into connected regions.</summary>
public class RegionDefiner(Board board)
{
    static readonly Vector2Int[] sides = [Vector2Int.Right, Vector2Int.Left, Vector2Int.Down, Vector2Int.Up];
    static readonly Vector2Int[] sidesAndDiagonals = [.. sides, new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];

    /// <summary>The cells still to be placed in a region; unless set, all of the current level part.</summary>
    public List<Cell> Cells { get => field ??= [.. board.Cells(isLevelPart: true).ToList()]; set; }

    public List<List<Cell>> Regions { get; } = [];

    /// <summary>Empties <see cref="Cells"/>. Those that are out of bounds or not suitable end in no region.</summary>
    public void DefineRegions(bool isLevelPart, bool checkDiagonals)
    {
        Cells.RemoveAll(cell => isLevelPart && !board.IsCellInLevelPart(cell.X, cell.Y) || !IsCellSuitable(cell));
        while (Cells is [var first, ..])
        {
            List<Cell> region = [];
            Flood(first, region, checkDiagonals ? sidesAndDiagonals : sides);
            Regions.Add(region);
        }
    }

    /// <summary>Sorts the cells of each region by their column.</summary>
    public void SortRegions() => Regions.ForEach(region => region.Sort((a, b) => a.X.CompareTo(b.X)));

    protected virtual bool IsCellSuitable(Cell cell) => cell.IsActiveAndNotSpawner;

    void Flood(Cell cell, List<Cell> region, Vector2Int[] steps)
    {
        if (Cells.RemoveAll(candidate => candidate == cell) == 0)
            return;

        region.Add(cell);
        foreach (var step in steps)
            if (board.IsCorrectCellId(cell.X + step.x, cell.Y + step.y))
                Flood(board[cell.X + step.x, cell.Y + step.y], region, steps);
    }
}
