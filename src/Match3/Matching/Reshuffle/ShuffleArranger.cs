using Engine;

namespace Modules.Match3;

/// <summary>
/// Rearranges the pieces of one reshuffle: exchanges them at random, plants a move, and breaks up pairs of one colour.
/// Pieces only change their cells here; the motion brings them there.
/// </summary>
sealed class ShuffleArranger(Board board, List<Cell> shuffleProcessedCells)
{
    static readonly Vector2Int[] neighbors = [Vector2Int.Left, Vector2Int.Right, Vector2Int.Down, Vector2Int.Up];

    /// <summary>The cells whose pieces may still be exchanged.</summary>
    readonly List<Cell> shuffleInCells = [.. shuffleProcessedCells];

    /// <summary>The cells of the planted move, which nothing touches again.</summary>
    readonly HashSet<Cell> excludedList = [];

    public void ProcessShuffle(Cell startCell, int[] shiftMask, ObjectColor suitableColor)
    {
        ExchangeAtRandom();
        DropPattern(startCell, shiftMask, suitableColor);
        BreakPairs();
    }

    static bool HaveSameColor(Cell a, Cell b) => MatchManager.SameColorsCount(a, b) > 0;

    void ExchangeAtRandom()
    {
        for (var i = 0; i < shuffleInCells.Count - 1; i++)
        {
            var cell = shuffleInCells[i];
            var other = shuffleInCells[Match3LevelsManager.Instance.RandomRange(i + 1, shuffleInCells.Count)];
            if (!cell.IsContentNull && !other.IsContentNull && !HaveSameColor(cell, other))
                MatchManager.SwapCellObjects(cell, other, isImmediately: false);
        }
    }

    /// <summary>Fills the pattern with pieces of the colour, and recolours others where there are too few.</summary>
    void DropPattern(Cell startCell, int[] shiftMask, ObjectColor suitableColor)
    {
        foreach (var offset in ShiftMask.Offsets(shiftMask))
        {
            var target = board[startCell.X + offset.x, startCell.Y + offset.y];
            var free = shuffleInCells.FindAll(cell => !cell.IsContentNull && !excludedList.Contains(cell));
            if (free.Count == 0 || !target.IsSuitableToReshuffle)
                continue;

            var source = free.Find(cell => cell.Content!.Color == suitableColor);
            PatternCreator.InitializeNewPatternTargetCell(source ?? free[0], target, suitableColor, isReinitializeNeeded: source is null);
            excludedList.Add(target);
        }
    }

    /// <summary>Pairs that reach into the part's last column or top row are left alone.</summary>
    void BreakPairs()
    {
        var end = board.PartEndCellCoordinates;
        foreach (var cell in shuffleProcessedCells.Where(cell => cell.IsSuitableToReshuffle))
        {
            if (cell.X + 1 < end.x)
                MoveObjectsIfNeeded(cell, board[cell.X + 1, cell.Y]);
            if (cell.Y + 1 < end.y)
                MoveObjectsIfNeeded(cell, board[cell.X, cell.Y + 1]);
        }
    }

    /// <summary>Of two pieces of one colour, exchanges one for a piece that pairs with nothing, or else recolours it.</summary>
    void MoveObjectsIfNeeded(Cell cell1, Cell cell2)
    {
        var cell = excludedList.Contains(cell1) ? cell2 : cell1;
        if (excludedList.Contains(cell) || !cell.IsSuitableToReshuffle || !HaveSameColor(cell1, cell2))
            return;

        if (shuffleInCells.Find(candidate => CanExchange(cell, candidate)) is not { } other)
        {
            ChangeObjectColorToSuitable(cell);
            return;
        }

        MatchManager.SwapCellObjects(other, cell, isImmediately: false);
        shuffleInCells.Remove(other);
        shuffleInCells.Remove(cell);
    }

    bool CanExchange(Cell cell, Cell other) =>
        other.IsSuitableToReshuffle && !excludedList.Contains(other) && !HaveSameColor(cell, other)
        && IsObjectPotentialNeighborsSuitable(cell, other) && IsObjectPotentialNeighborsSuitable(other, cell);

    /// <summary>Whether the moving cell's piece would touch none of its colour in the target cell.</summary>
    bool IsObjectPotentialNeighborsSuitable(Cell movingCell, Cell targetCell) =>
        !neighbors.Any(offset => IsCellsContentPairEqual(movingCell, targetCell.X + offset.x, targetCell.Y + offset.y));

    bool IsCellsContentPairEqual(Cell cell, int x, int y) => board.IsCellInLevelPart(x, y) && HaveSameColor(cell, board[x, y]);

    void ChangeObjectColorToSuitable(Cell cell)
    {
        cell.Content!.Color = board.MatchManager.GetSuitableColor(cell, Direction.None);
        cell.Content.SetDirty();
    }
}
