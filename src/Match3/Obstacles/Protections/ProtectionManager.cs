using System.Numerics;
using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Creates and removes layers. When one is destroyed, it updates the tiles and the owner's properties.</summary>
[Single]
public sealed class ProtectionManager : BoardManager
{
    bool isLevelLoaded;

    /// <summary>Destroys a layer whatever its health, with its effect and the ProtectionRemoved event.</summary>
    public static void RemoveProtection(ProtectableObject? owner, Protection protection)
    {
        protection.VisualComponent.ProcessDestroyAnimation(true, owner as BoardObject, false);
        protection.SetHealth(0, null);
    }

    public static void RemoveAllObjectProtections(ProtectableObject? obj) => RemoveFromTop(obj, obj?.Protections, int.MinValue);

    public static void RemoveProtections(List<Protection> protections) => RemoveFromTop(null, protections, int.MinValue);

    /// <summary>Leaves only the layers of negative priority.</summary>
    public static void RemoveProtectionWithPositivePriority(ProtectableObject? obj) => RemoveFromTop(obj, obj?.Protections, lowestPriority: 0);

    public static bool IsCellOrContentProtectedWith(Cell cell, ProtectionType type) =>
        cell.HasProtection(type) || cell.Content?.HasProtection(type) == true;

    /// <summary>Whether the given cell or object itself carries a layer of another kind than the ignored ones.</summary>
    public static bool IsCellOrContentProtectedWithOtherTypes(ProtectableObject obj, params ReadOnlySpan<ProtectionType> ignoredTypes)
    {
        foreach (var layer in obj.Protections)
            if (!ignoredTypes.Contains(layer.ProtectionType))
                return true;
        return false;
    }

    /// <summary>The kinds that spread by themselves.</summary>
    public static IEnumerable<ProtectionType> GetSpreadableManagerProtectionTypes() =>
        Enum.GetValues<ProtectionType>().Where(type => Library.Blueprints?[type]?.SpreadLogic is not null);

    public static int GetTotalProtectionsCount(IEnumerable<Cell> cells, ProtectionType type) =>
        cells.Count(cell => IsCellOrContentProtectedWith(cell, type));

    public static void GetProtectionApplicability(AppliableFor appliableFor, out bool isCellProtection, out bool isContentProtection)
    {
        isCellProtection = appliableFor.HasFlag(AppliableFor.Cells);
        isContentProtection = appliableFor.HasFlag(AppliableFor.BoardObjects);
    }

    public static ProtectableObject? GetProtectableAccordingToApplyFor(AppliableFor appliableFor, Cell cell) =>
        appliableFor.HasFlag(AppliableFor.Cells) ? cell : cell.Content;

    public static ProtectableObject? GetProtectableAccordingToProtectionType(ProtectionType type, Cell cell) =>
        Library.Blueprints?[type] is { } blueprint ? GetProtectableAccordingToApplyFor(blueprint.AppliableFor, cell) : null;

    public Protection? CreateProtectionOn(ProtectableObject obj, ProtectionData data) =>
        CreateProtectionOn(obj, data.ProtectionType, data.Health, data.Color);

    public Protection? CreateProtectionOn(ProtectableObject obj, ProtectionType type, ObjectColor color) =>
        CreateProtectionOn(obj, type, Library.MaxHealthOf(type), color);

    /// <summary>Lays a layer on a cell or an object; its vote counts at once. Null when the kind has no blueprint or template.</summary>
    public Protection? CreateProtectionOn(ProtectableObject obj, ProtectionType type, int hp, ObjectColor color)
    {
        if (CreateProtection(obj.Transform, type, hp) is not { } protection)
            return null;

        protection.Color = color;
        obj.AddProtection(protection);
        obj.UpdateProperties();
        return protection;
    }

    /// <summary>A layer that is not attached to an owner yet.</summary>
    public Protection? CreateProtection(Transform parent, ProtectionType protectionType, int hp)
    {
        if (Library.Blueprints?[protectionType] is not { } blueprint)
            return null;

        var protection = blueprint.Visual.ObjectTemplate?.Instantiate(parent).Get<Protection>()
            ?? Settings.Match3.Instantiate<Protection>(TemplateKind.Protection, parent);
        if (protection is null)
            return null;

        protection.Init(protectionType, hp, playAppearAnimation: true);
        protection.Transform.LocalPosition = Vector3.Zero;
        protection.Transform.LocalRotation = Quaternion.Identity;
        protection.Transform.LocalScale = Vector3.One;
        EntitySounds.PlayCreation(protectionType, isLevelLoaded);
        return protection;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Match3Manager.Instance.LevelLoaded += OnLevelLoaded;
    }

    protected override void OnEnabled() => ProtectableObject.ProtectionRemoved += OnProtectionRemoved;

    protected override void OnDisabled() => ProtectableObject.ProtectionRemoved -= OnProtectionRemoved;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Match3Manager.InstanceIfExist?.LevelLoaded -= OnLevelLoaded;
    }

    /// <summary>Iterates over a copy, since the handlers of one removal may remove further layers.</summary>
    static void RemoveFromTop(ProtectableObject? owner, List<Protection>? layers, int lowestPriority)
    {
        foreach (var layer in Enumerable.Reverse(layers?.ToArray() ?? []))
            if (layer.Priority >= lowestPriority && layer.Health > 0)
                RemoveProtection(owner, layer);
    }

    void OnProtectionRemoved(ProtectableObject owner, Cell? cell, Protection protection, IEntityLocker? bonusLockIgnore)
    {
        if (cell is not null)
            board.TilemapUnitsManager.OnCellProtectionChanged(cell, protection.ProtectionType);

        owner.UpdateProperties();
        if (owner is BoardObject { Protections.Count: 0, CanExistWithoutProtection: false } uncovered)
            board.DamageManager.DirectBoardObjectHit(uncovered, isNeedCheckTargets: true, isForcedDamage: false, bonusLockIgnore);
    }

    void OnLevelLoaded(LevelData level) => isLevelLoaded = true;
}
