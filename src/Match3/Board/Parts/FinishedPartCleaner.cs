namespace Modules.Match3;

/// <summary>Clears the part that play is leaving of the objects and layers that the board lists for removal.</summary>
sealed class FinishedPartCleaner(Board board)
{
    /// <summary>Ice of more health is worn down to this much; other ice goes.</summary>
    const int ThickIceRemainder = 2;

    public void ClearZoneCells()
    {
        foreach (var cell in board.Cells(isLevelPart: true))
        {
            RemoveProtections(cell);
            if (cell.Content is { } content && board.destroyedObjectsTypes.Contains(content.ObjectType))
            {
                content.VisualComponent.ProcessDestroyAnimation(isTotalDestroy: true, null, isBoosterDamage: false);
                board.DamageManager.ForceBoardObjectKill(content);
            }
        }
    }

    void RemoveProtections(Cell cell)
    {
        var removed = cell.Protections.Where(IsRemovedFromCell).ToList();
        foreach (var protection in cell.Content?.Protections.ToArray() ?? [])
        {
            if (IsRemovedFromObject(protection))
                removed.Add(protection);
            if (protection is { ProtectionType: ProtectionType.Ice, Health: > ThickIceRemainder })
            {
                protection.VisualComponent.ProcessDestroyAnimation(isTotalDestroy: false, null, isBoosterDamage: false);
                protection.SetHealth(ThickIceRemainder, null);
            }
        }
        ProtectionManager.RemoveProtections(removed);
    }

    bool IsRemovedFromCell(Protection protection) =>
        protection.ProtectionType == ProtectionType.Grass || board.destroyedCellProtectionsTypes.Contains(protection.ProtectionType);

    bool IsRemovedFromObject(Protection protection) =>
        protection is { ProtectionType: ProtectionType.Web } or { ProtectionType: ProtectionType.Ice, Health: <= ThickIceRemainder }
        || board.destroyedObjectProtectionsTypes.Contains(protection.ProtectionType);
}
