namespace Modules.Match3;

/// <summary>Boosters that are created as soon as their cell is empty. Each cell keeps only its first request.</summary>
sealed class PendingBoosters(BoostersManager manager)
{
    readonly Dictionary<Cell, BoosterCreationInfo> pendingCreationBoosters = [];

    public void Add(Cell cell, ObjectType kind, ObjectColor color)
    {
        if (pendingCreationBoosters.TryAdd(cell, new BoosterCreationInfo(kind, color)))
            cell.ContentChanged += Cell_ContentChanged;
    }

    void Cell_ContentChanged(Cell cell)
    {
        if (!cell.IsContentNull || !pendingCreationBoosters.Remove(cell, out var booster))
            return;

        cell.ContentChanged -= Cell_ContentChanged;
        manager.CreateBooster(cell, booster.BoosterType, booster.ObjectColor, appearAnimation: true);
    }

    readonly record struct BoosterCreationInfo(ObjectType BoosterType, ObjectColor ObjectColor);
}
