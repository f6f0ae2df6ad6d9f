namespace Modules.Match3;

/// <summary>Knows where an artifact can still get to.</summary>
static class ArtifactRoutes
{
    /// <summary>
    /// Whether an exit lies on a way through open cells. A small artifact falls, slides and is swapped sideways, a big one only falls;
    /// none is counted on to climb against gravity.
    /// </summary>
    public static bool LeadToExit(Board board, BoardObject artifact, Predicate<Cell> isOpen)
    {
        HashSet<Cell> reached = [.. artifact.BigObjectComponent?.BigObjectBottomCells ?? [artifact.Cell!]];
        var waiting = new Queue<Cell>(reached);
        while (waiting.TryDequeue(out var cell))
        {
            if (cell.IsBottom)
                return true;
            foreach (var next in StepsFrom(cell, board.GravitationManager, artifact.IsBigObject))
                if (next is { IsActiveAndNotSpawner: true } && isOpen(next) && reached.Add(next))
                    waiting.Enqueue(next);
        }
        return false;
    }

    static Cell?[] StepsFrom(Cell cell, GravitationManager gravity, bool onlyFalls) => onlyFalls
        ? [gravity.GetNextCell(cell)]
        :
        [
            gravity.GetNextCell(cell),
            gravity.GetCloseCell(cell, Direction.Left), gravity.GetCloseCell(cell, Direction.Right),
            gravity.GetDiagonalFallToCell(cell, Direction.Left), gravity.GetDiagonalFallToCell(cell, Direction.Right),
        ];
}
