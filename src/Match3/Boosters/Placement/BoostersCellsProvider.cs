namespace Modules.Match3;

/// <summary>Finds the cells whose piece may be turned into a booster.</summary>
sealed class BoostersCellsProvider(Board board)
{
    public static bool HasReplaceablePiece(Cell cell) =>
        cell is { IsActiveAndNotSpawner: true, Content: { } content } && content.CanBeReplacedWithBooster();

    /// <summary>The cells of the level part with a plain, uncovered piece, row by row from the bottom.</summary>
    public List<Cell> GetReplaceableCells() => board.Cells(isLevelPart: true).ToList().FindAll(HasReplaceablePiece);

    /// <summary>One that nobody has locked, drawn from the level's stream; null when there is none.</summary>
    public Cell? GetRandomCellForBooster(SelectBoosterCellMode mode)
    {
        var available = GetReplaceableCells().FindAll(static cell => !cell.IsBonusLocked());
        return Match3LevelsManager.Instance.GetRandomObjectFrom(mode switch
        {
            SelectBoosterCellMode.SimpleRandom => available,
            SelectBoosterCellMode.EligiblePriority => MostEligible(available),
            _ => throw new ArgumentException($"Unknown select booster cell mode {mode}"),
        });
    }

    static List<Cell> MostEligible(List<Cell> cells) =>
        cells.GroupBy(static cell => cell.EligibleForBoosters).MaxBy(static group => group.Key)?.ToList() ?? [];
}
