using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>Base of the managers of a layer that grows over the board. It tracks what carries the layer and redraws its surface.</summary>
public abstract class TiledProtectionManager : BoardManager
{
    /// <summary>The cells or objects that carry the layer, oldest first. Random draws depend on this order.</summary>
    protected readonly List<ProtectableObject> protectedObjects = [];

    protected ProtectionType protectionType;
    protected ProtectionBlueprint protectionBlueprint = null!;

    protected override void OnEnabled() => ProtectableObject.ProtectionRemoved += BaseProtectableObject_ProtectionRemoved;

    protected override void OnDisabled() => ProtectableObject.ProtectionRemoved -= BaseProtectableObject_ProtectionRemoved;

    protected void InternalInit(List<ProtectableObject> objects, ProtectionType protection)
    {
        protectionType = protection;
        protectionBlueprint = Library.Blueprints![protection]!;
        protectedObjects.AddRange(objects.Distinct());
    }

    protected void UpdateAllTiles(ProtectionType type) => board.TilemapUnitsManager.OnBoardProtectionsChanged(type);

    protected bool IsProtectedWithThisType(Cell? cell) => cell is not null && ProtectionManager.IsCellOrContentProtectedWith(cell, protectionType);

    /// <summary>Lays the layer on the cell or its content. It joins the surface when its creation animation has ended.</summary>
    protected void Cover(Cell cell)
    {
        if (CarrierAt(cell) is not { } carrier || protectedObjects.Contains(carrier))
            return;
        if (board.ProtectionManager.CreateProtectionOn(carrier, protectionType, ObjectColor.Blue) is not { } layer)
            return;

        protectedObjects.Add(carrier);
        layer.VisualComponent.ProcessTileAnimation(() => UpdateTile(cell));
        OnMyProtectionAdded(layer);
    }

    protected abstract void OnMyProtectionAdded(Protection protection);

    protected virtual void OnMyProtectionRemoved(Protection protection) { }

    protected virtual void OnOtherProtectionRemovedFromProtectedCell(Cell cell, Protection protection) { }

    ProtectableObject? CarrierAt(Cell cell) => ProtectionManager.GetProtectableAccordingToApplyFor(protectionBlueprint.AppliableFor, cell);

    /// <summary>Redraws at once, or the cell would be bare for a frame between the animation and the surface.</summary>
    void UpdateTile(Cell cell)
    {
        board.TilemapUnitsManager.OnCellProtectionChanged(cell, protectionType);
        board.TilemapUnitsManager.Update();
    }

    void BaseProtectableObject_ProtectionRemoved(ProtectableObject owner, Cell? cell, Protection protection, IEntityLocker? bonusLockIgnore)
    {
        if (protection.ProtectionType == protectionType)
        {
            if (protectedObjects.Remove(owner))
                OnMyProtectionRemoved(protection);
        }
        else if (cell is not null && CarrierAt(cell) is { } carrier && protectedObjects.Contains(carrier))
        {
            OnOtherProtectionRemovedFromProtectedCell(cell, protection);
        }
    }
}
