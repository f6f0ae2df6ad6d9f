using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Sorts the cells of the level part into the priority levels of the homing rockets' settings.</summary>
sealed class AimPriorities(Board board, TargetBoosterSettings settings, bool isCarpetNeeded)
{
    /// <summary>The candidates of each level, highest first. A cell is listed for the first level that it fits.</summary>
    internal List<CellPair>[] GetPriorities(Cell firingCell)
    {
        List<CellPair>[] cellsByPriority = [.. settings.ObjectPriorities.Select(_ => new List<CellPair>())];
        foreach (var cell in board.Cells(isLevelPart: true))
            if (cell != firingCell && IsFree(cell))
                Sort(cell, cellsByPriority);
        return cellsByPriority;
    }

    static bool IsFree(Cell cell) =>
        cell is { IsActiveAndNotSpawner: true, Content: not { ObjectType: ObjectType.Hamster } } && !cell.IsRocketLocked() && !cell.IsBonusLocked();

    void Sort(Cell cell, List<CellPair>[] cellsByPriority)
    {
        for (var level = 0; level < cellsByPriority.Length; level++)
        {
            var hasLastEntryFitted = false;
            foreach (var info in settings.ObjectPriorities[level].ObjectPriorities)
            {
                hasLastEntryFitted = Fits(cell, info);
                if (hasLastEntryFitted && TargetCellFor(cell) is { } target)
                {
                    AddCellToPriorities(cellsByPriority[level], cell, target);
                    return;
                }
            }

            if (hasLastEntryFitted)
                return;
        }
    }

    static void AddCellToPriorities(List<CellPair> pairs, Cell rootCell, Cell targetCell)
    {
        if (!pairs.Exists(pair => pair.targetCell == targetCell))
            pairs.Add(new CellPair(rootCell, targetCell));
    }

    bool Fits(Cell cell, BoardObjectInfo info) =>
        CompareTarget(cell, info) && CompareObject(cell, info) && CompareUndertile(cell, info)
        && CompareProtection(cell, info) && CompareAimBehaviour(cell);

    bool CompareTarget(Cell cell, BoardObjectInfo info) =>
        !info.IsTarget || !IsGoalHidden(cell) && board.TargetManager.IsTargetCell(cell, isCarpetNeeded, suitableForCheckMailTargetData: true);

    /// <summary>A layer above the content hides a goal, unless one of the cell's layers is a goal itself.</summary>
    bool IsGoalHidden(Cell cell) =>
        cell.HasAboveContentProtection()
        && !board.TargetManager.LevelProgress.OfType<ProtectionTargetData>().Any(goal => cell.HasProtection(goal.ProtectionType));

    static bool CompareObject(Cell cell, BoardObjectInfo info) =>
        info.IsObjectEmpty || cell.Content is { } content && (info.ObjectType == ObjectType.None || info.ObjectType == content.ObjectType);

    static bool CompareUndertile(Cell cell, BoardObjectInfo info) => !info.IsUnderTileObject || cell.UnderTileObject is not null;

    bool CompareProtection(Cell cell, BoardObjectInfo info) => !info.IsProtectionNecessary || info.ProtectionType switch
    {
        ProtectionType.None => cell is { Protections.Count: 0, Content.Protections.Count: 0 },
        ProtectionType.Safe => cell.Content?.GetProtection(ProtectionType.Safe) is { DamageType: not DamageType.None },
        ProtectionType.Carpet when isCarpetNeeded && cell is { Protections.Count: 0, UnderTileObject: null } => true,
        var type => ProtectionManager.IsCellOrContentProtectedWith(cell, type),
    };

    bool CompareAimBehaviour(Cell cell) => ConditionFor(cell)?.IsSuitable(cell.Content!, board) ?? true;

    Cell? TargetCellFor(Cell cell) => ConditionFor(cell) is { } condition ? condition.TargetCell(cell, board) : cell;

    TargetAimCondition? ConditionFor(Cell cell) =>
        cell.Content is { } content ? settings.AimsBehaviours.Find(condition => condition.IsAppliableTo(content)) : null;
}
