using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;
using Modules.TextRendering;

namespace Modules.Match3;

/// <summary>A layer on a cell or an object, such as ice. It takes hits instead of what it covers and votes on what that may do.</summary>
public class Protection : Component, ITarget, IMatch3Entity
{
    public VisualComponent visualComponent = null!;

    ProtectionBlueprint blueprint = null!;
    ProtectionProperties properties = null!;

    /// <summary>Raised when its health has reached 0; the holder is the one whose bonus lock further hits may ignore.</summary>
    public event Action<Protection, IEntityLocker?>? Destroyed;

    /// <summary>Raised when its health has changed and it is still there.</summary>
    public event Action? Updated;

    public ProtectionType ProtectionType { get; private set; }
    public int Health { get; private set; } = -1;
    public DestroyingType DestroyingType { get; private set; }

    public ObjectColor Color
    {
        get;
        set
        {
            field = value;
            if (HaveColor)
                visualComponent.UpdateColor(value);
        }
    } = ObjectColor.None;

    /// <summary>A label that a template may attach, such as a debug caption. The layer itself never writes to it.</summary>
    [field: Stored]
    public TextLabel? Text { get; set; }

    public VisualComponent VisualComponent => visualComponent;
    public bool IsEnabledIdleVfx => true;
    public Direction Gravitation => Direction.None;
    public int Priority => blueprint.Priority;
    public AppliableFor CanBeAppliedTo => blueprint.AppliableFor;
    public bool IsAboveContent => blueprint.IsAboveContent;
    public bool HaveColor => blueprint.HaveColor;
    public DamageType DamageType => properties.AppliedDamage;
    public PropertyEffect CanFall => properties.CanFall;
    public PropertyEffect CanBeMoved => properties.CanBeMoved;
    public PropertyEffect CanBeMatched => properties.CanBeMatched;
    public PropertyEffect CanObjectPlayEffect => properties.CanObjectPlayEffect;
    public PropertyEffect CanSpreadCarpet => properties.CanSpreadCarpet;
    public PropertyEffect IsAcceptCarpetSpread => properties.IsAcceptCarpetSpread;
    public PropertyEffect CanSpreadWeb => properties.CanSpreadWeb;
    public PropertyEffect IsAcceptWebSpread => properties.IsAcceptWebSpread;
    public PropertyEffect CanSpreadOil => properties.CanSpreadOil;
    public PropertyEffect IsAcceptOilSpread => properties.IsAcceptOilSpread;
    public bool IsNeedDestroyAfterCookie => !properties.IsIndestructible;

    /// <summary>Whether what it covers can be seen through it.</summary>
    public bool IsVisible => properties.IsSemiTransparent;

    /// <summary>The vote of some layers on one property: one "no" beats every "yes", and a "yes" beats no opinion.</summary>
    public static PropertyEffect GetProtectionsPropertyEffect(List<Protection>? layers, Func<Protection, PropertyEffect> selector)
    {
        var result = PropertyEffect.None;
        for (var i = 0; i < layers?.Count && result != PropertyEffect.ForceFalse; i++)
            if (layers[i].IsAlive() && selector(layers[i]) is not PropertyEffect.None and var vote)
                result = vote;
        return result;
    }

    public static PropertyEffect GetCanFall(List<Protection>? layers) => GetProtectionsPropertyEffect(layers, static layer => layer.CanFall);

    public static PropertyEffect GetCanBeMoved(List<Protection>? layers) => GetProtectionsPropertyEffect(layers, static layer => layer.CanBeMoved);

    public static PropertyEffect GetCanBeMatched(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.CanBeMatched);

    public static PropertyEffect GetCanObjectPlayEffect(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.CanObjectPlayEffect);

    public static PropertyEffect GetCanSpreadCarpet(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.CanSpreadCarpet);

    public static PropertyEffect GetIsAcceptCarpetSpread(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.IsAcceptCarpetSpread);

    public static PropertyEffect GetCanSpreadWeb(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.CanSpreadWeb);

    public static PropertyEffect GetIsAcceptWebSpread(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.IsAcceptWebSpread);

    public static PropertyEffect GetCanSpreadOil(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.CanSpreadOil);

    public static PropertyEffect GetIsAcceptOilSpread(List<Protection>? layers) =>
        GetProtectionsPropertyEffect(layers, static layer => layer.IsAcceptOilSpread);

    /// <summary>What a kind of layer lies on at a cell: the cell itself or its content.</summary>
    public static ProtectableObject? GetProtectableDueToType(ProtectionType type, Cell cell) =>
        Library.Blueprints?[type]?.AppliableFor == AppliableFor.Cells ? cell : cell.Content;

    public Protection Init(ProtectionType type, bool playAppearAnimation) => Init(type, Library.MaxHealthOf(type), playAppearAnimation);

    public Protection Init(ProtectionType type, int hp, bool playAppearAnimation)
    {
        blueprint = Library.Blueprints?[type] ?? throw new InvalidOperationException($"The objects library has no blueprint for {type}.");
        ProtectionType = type;
        Health = GetValidHealthValue(hp);
        properties = blueprint[Health];
        InitVisualComponent(playAppearAnimation);
        return this;
    }

    public Protection Reinit() => Init(ProtectionType, Health, playAppearAnimation: true);

    /// <summary>A kind that the board's tile map draws keeps its own view hidden.</summary>
    public void InitVisualComponent(bool playAppearAnimation)
    {
        visualComponent.Init(this, blueprint.Visual, playAppearAnimation);
        UpdateSortingLayers();
        visualComponent.Owner.SetActive(visualComponent.CurrentVisualType != VisualType.Tile);
    }

    public void UpdateSortingLayers() => Visuals.Library.SetSortingLayers(
        CanBeAppliedTo, blueprint.Visual.SpecialSortingLayerName, blueprint.Visual.SpecialSortingOrder, visualComponent);

    public void UpdateView() => visualComponent.UpdateView(blueprint.Visual, false);

    /// <summary>Does nothing: a layer keeps the name of its template.</summary>
    public void UpdateName() { }

    public int GetValidHealthValue(int value) => Math.Clamp(value, 0, blueprint.MaxHp);

    public void ChangeHealthBy(int changeBy, IEntityLocker? bonusLockIgnore) => SetHealth(Health + changeBy, bonusLockIgnore);

    public void SetHealth(int value, IEntityLocker? bonusLockIgnore)
    {
        value = GetValidHealthValue(value);
        if (value == Health)
            return;

        if (value < Health)
            EntitySounds.PlayLoss(ProtectionType, value);
        Health = value;
        if (value == 0)
        {
            Destroyed?.Invoke(this, bonusLockIgnore);
            return;
        }

        properties = blueprint[value];
        UpdateView();
        Updated?.Invoke();
    }

    /// <summary>Takes a hit if it accepts it. The hit counts as taken even when the health drops only at the end of an animation.</summary>
    public bool TryApplyDamage(DamageInfo damageInfo, IEntityLocker? bonusLockIgnore, BoardObject? boardObject)
    {
        if ((DamageType & damageInfo.damageType) == 0 || !IsHitAvailable(damageInfo))
            return false;

        DestroyingType = DestroyingType.StepDestroying;
        visualComponent.ProcessHitAndDecreaseHealth(() => DestroyingType = DestroyingType.None, boardObject, false, bonusLockIgnore);
        return true;
    }

    public virtual bool IsHitAvailable(DamageInfo damageInfo) => true;

    public bool IsTarget(TargetData? baseTargetData) => baseTargetData is ProtectionTargetData goal && goal.ProtectionType == ProtectionType;

    public ITargetCollectible? GetTargetCollectible() => blueprint.Visual.TargetCollectible;

    public void CreateTargetFlyEffect() { }

    public void ChangeSortingLayerToUpper()
    {
        if (blueprint.Visual.VisualSorter is { } sorter)
            visualComponent.ChangeSortingLayer(sorter.GetUpperSortingLayerName(), null);
    }
}
