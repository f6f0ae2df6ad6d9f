using System.Numerics;
using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// Anything that stands in a cell: pieces, boosters, obstacles and collectibles alike. Its kind is data. What it may do comes from
/// its blueprint at its health and from the vote of its layers, and shows in which of its modules are enabled.
/// </summary>
public sealed class BoardObject : ProtectableObject, ITarget, IMatch3Entity, IEntityLocker
{
    /// <summary>Seconds for which a new booster takes no hit but a match.</summary>
    public const float SpawnDefenseTime = 0.5f;

    /// <summary>The local position of an object in its cell.</summary>
    public static readonly Vector3 DefaultPosition = new(0, 0, -3);

    public static readonly Vector3 DefaultScale = Vector3.One;

    static readonly Static<Action<BoardObject>?> preKill = new(() => null);
    static readonly Static<Predicate<Cell>?> isEditorCell = new(() => null);

    public FallModule fallModule = null!;
    public ColorModule colorModule = null!;
    public MoveModule moveModule = null!;
    public ShakeModule shakeModule = null!;
    public UseModule useModule = null!;
    public VisualComponent visualComponent = null!;
    public VisualAffectComponent? visualAffectComponent;
    public Transform particleRoot = null!;

    readonly ObjectBlueprintAccessor objectBlueprintAccessor = new();
    readonly ObjectDamage damage;
    readonly ObjectEffects effects;
    int health = -1;
    bool isDirty;
    float currentSpawnDefenseTime;
    Vector3 additionalShift;

    public BoardObject()
    {
        damage = new ObjectDamage(this);
        effects = new ObjectEffects(this);
    }

    /// <summary>Raised when an object is about to leave the board for good; it still has its cell and colour.</summary>
    public static event Action<BoardObject> PreKill
    {
        add => preKill.Value += value;
        remove => preKill.Value -= value;
    }

    public event Action? TypeChanged;

    /// <summary>True for the cells of a level editor, in which a big object does not spread over its neighbours.</summary>
    public static Predicate<Cell>? IsEditorCell { get => isEditorCell.Value; set => isEditorCell.Value = value; }

    public FallModule FallModule => fallModule;
    public ColorModule ColorModule => colorModule;
    public MoveModule MoveModule => moveModule;
    public ShakeModule ShakeModule => shakeModule;
    public UseModule UseModule => useModule;
    public VisualComponent VisualComponent => visualComponent;
    public VisualAffectComponent? VisualAffectComponent => visualAffectComponent;
    public Transform ParticleRoot => particleRoot;
    public BigObjectComponent? BigObjectComponent { get; set; }
    public IDamageComponent? DamageComponent => damage.Filter;

    /// <summary>The id that the pool assigned when it was spawned.</summary>
    public new int Id { get; set; }

    /// <summary>Makes it refuse all hits.</summary>
    public bool IsIndestructible { get; set; }

    /// <summary>Set while it is part of a match that has not been applied yet; nothing else can hit it then.</summary>
    public bool IsMatching { get; set; }

    public DestroyingType DestroyingType { get; set; }
    public bool IsAcceptCarpetSpread { get; set; }
    public bool CanSpreadCarpet { get; set; }
    public bool IsBigObjectTargetFallDelayActive { get; set; }
    public bool IsAllowedToRecharge { get; set; } = true;
    public ExternalBoardObjectData? ExternalData { get; set; }

    /// <summary>Creates the effect that follows it to the goal panel, for kinds that have their own.</summary>
    public Func<SceneObject?>? CustomCreateCustomFlyParticle { get; set; }

    /// <summary>The colours of a big object's parts. Assigning null keeps the list.</summary>
    public List<ObjectColor>? BigObjectWithPartsInfo { get; set => field = value ?? field; }

    public ObjectType ObjectType
    {
        get;
        set
        {
            if (field == value)
                return;

            SetDirty();
            field = value;
            TypeChanged?.Invoke();
        }
    } = ObjectType.None;

    public ObjectColor Color { get => colorModule.Color; set => colorModule.Color = value; }

    /// <summary>From 0 (destroyed) to its kind's maximum. A change takes effect in <see cref="Properties"/> at the next update.</summary>
    public int Health
    {
        get => health;
        set
        {
            value = Math.Clamp(value, 0, Library.MaxHealthOf(ObjectType));
            if (value == health)
                return;

            if (value < health)
                EntitySounds.PlayLoss(ObjectType, value);
            health = value;
            SetDirty();
        }
    }

    /// <summary>The cell whose content it is; for a big object the anchor. Move an object with <see cref="Cell.Content"/>.</summary>
    public Cell? Cell
    {
        get;
        set
        {
            field = value;
            if (IsBigObject && value is not null && IsEditorCell?.Invoke(value) != true)
                BigObjectComponent?.SetBigObjectContent(value, BigObjectOrientation);
        }
    }

    public bool IsBigObject
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            additionalShift = value && Blueprint.BigObjectSettings is { } block ? block.CenterShift(BigObjectOrientation) : Vector3.Zero;
            Transform.LocalPosition = ObjectShift;
        }
    }

    public override Cell? GetCell => Cell;

    public ObjectBlueprint Blueprint => Rules.Blueprint ?? throw MissingBlueprint();

    /// <summary>The rules of its health at the last property update.</summary>
    public ObjectProperties Properties => Rules.Properties ?? throw MissingBlueprint();

    public DamageType DamageType => Properties.AppliedDamage;
    public DamagePassThroughType DamagePassThroughType => Properties.DamagePassThroughType;
    public bool IsSpecialDamageAcceptable => Properties.IsSpecialDamageAcceptable;
    public bool StopBoosters => Properties.CanStopLinearBoosters;
    public bool CanBlockHamsterWay => Properties.IsIndestructible;
    public bool IsAcceptWebSpread => Properties.IsAcceptWebSpread;
    public bool CanSpreadWeb => Properties.CanSpreadWeb;
    public bool IsAcceptOilSpread => Properties.IsAcceptOilSpread;
    public bool CanSpreadOil => Properties.CanSpreadOil;
    public bool CanFallDuringDestruction => Properties.CanFallDuringDestruction && Protections.Count == 0;
    public bool CanExistWithoutProtection => Blueprint.CanExistWithoutProtection;
    public bool IsArtifact => Blueprint.IsArtifact;
    public bool IsBigArtifact => Blueprint.IsBigArtifact;
    public bool IsArtifactKind => IsArtifact || IsBigArtifact;
    public bool IsRechargable => IsAllowedToRecharge && Blueprint.IsRechargable;
    public bool IsBooster => ObjectType is >= ObjectType.Bomb and <= ObjectType.ColorBall;
    public bool IsSpawnDefensed => currentSpawnDefenseTime > 0;
    public bool CanMatchColorBallAsSimpleObject => IsMatchable && (!useModule.Enabled || useModule.ExternalLogic is null);
    public bool IsEnabledIdleVfx => Protection.GetCanObjectPlayEffect(Protections) != PropertyEffect.ForceFalse;
    public Direction Gravitation => Cell?.GravitationDirection ?? Direction.None;

    /// <summary>Its local position at rest; a big object sits in the middle of its block of cells.</summary>
    public Vector3 ObjectShift => DefaultPosition + additionalShift;

    public Direction BigObjectOrientation =>
        ObjectType != ObjectType.ToyRocket ? Direction.Down
        : ExternalData is ToyRocketData rocket ? rocket.RocketDirection
        : Match3LevelsManager.Host.GetEditorToyRocketDirection();

    bool IsMatchable => colorModule.Enabled && colorModule.CanBeMatched;

    ObjectBlueprintAccessor Rules
    {
        get
        {
            if (objectBlueprintAccessor.Blueprint is null)
                objectBlueprintAccessor.Update(ObjectType, health);
            return objectBlueprintAccessor;
        }
    }

    public BoardObject Init(ObjectType type, bool appearAnimation) => Init(type, ObjectColor.None, appearAnimation);

    public BoardObject Init(ObjectType type, ObjectColor color, bool appearAnimation) =>
        Init(type, Library.MaxHealthOf(type), color, appearAnimation);

    public BoardObject Init(BoardObjectData data, bool appearAnimation) => Init(data.Type, data.Health, data.Color, appearAnimation);

    public BoardObject Reinit(bool appearAnimation) => Init(ObjectType, health, Color, appearAnimation);

    /// <summary>(Re)initialises the object as the given kind. The cell, the id and the layers stay.</summary>
    public BoardObject Init(ObjectType type, int hp, ObjectColor color, bool appearAnimation)
    {
        useModule.IsColorBallTarget = false;
        useModule.Booster = BoosterType.None;
        health = -1;
        ObjectType = type;
        Health = hp;
        Color = color;
        objectBlueprintAccessor.Update(type, health);
        UpdateProperties();
        InitVisualComponent(appearAnimation);
        InitBigObject();

        DestroyingType = DestroyingType.None;
        currentSpawnDefenseTime = -1;
        IsIndestructible = false;
        IsMatching = false;
        damage.Reset();
        shakeModule.StopShake();
        return this;
    }

    /// <summary>Switches the modules by the rules of the current health and the vote of the layers.</summary>
    public override void UpdateProperties()
    {
        if (health <= 0 || objectBlueprintAccessor.Update(ObjectType, health) is not { } rules)
            return;

        fallModule.SetCanFall(fallModule.IsFreshlyDropped ? rules.CanFall : Protection.GetCanFall(Protections).Decide(rules.CanFall));
        UpdateMoveProperties();
        colorModule.Enabled = rules.HaveColor;
        colorModule.SetCanBeMatched(rules.HaveColor ? Protection.GetCanBeMatched(Protections).Decide(rules.CanBeMatched) : rules.CanBeMatched);
        IsAcceptCarpetSpread = rules.IsAcceptCarpetSpread && Protection.GetIsAcceptCarpetSpread(Protections) != PropertyEffect.ForceFalse;
        CanSpreadCarpet = rules.CanSpreadCarpet && Protection.GetCanSpreadCarpet(Protections) != PropertyEffect.ForceFalse;
        if (Blueprint.BigObjectSettings is { } block)
            IsBigObjectTargetFallDelayActive = block.IsTargetBoosterFallDelayActive;
        useModule.Follow(rules.ExternalLogic);
        visualComponent.CreateSpecialIdleEffect();
    }

    public void UpdateMoveProperties() => moveModule.Enabled = Protection.GetCanBeMoved(Protections).Decide(Properties.CanBeMoved);

    public bool CanBeReplacedWithBooster() => ObjectType == ObjectType.Object && IsMatchable && Protections.Count == 0;

    /// <summary>Schedules an update of the properties and the look for the next frame.</summary>
    public void SetDirty() => isDirty = true;

    public void ActivateSpawnDefense() => currentSpawnDefenseTime = SpawnDefenseTime;

    /// <summary>The player may use a new booster at once.</summary>
    public void EndSpawnDefense() => currentSpawnDefenseTime = 0;

    public void SetHealth(int value, IEntityLocker? bonusLockIgnore) => Health = value;

    public void ChangeHealthBy(int changeBy, IEntityLocker? bonusLockIgnore) => Health += changeBy;

    public void InitVisualComponent(bool appearAnimation)
    {
        visualComponent.Init(this, Blueprint.Visual, appearAnimation);
        UpdateSortingLayers();
    }

    public void UpdateSortingLayers()
    {
        if (Blueprint.Visual is { CanControlVisualSorting: true } look)
            Visuals.Library.SetSortingLayers(null, look.SpecialSortingLayerName, look.SpecialSortingOrder, visualComponent);
    }

    public void UpdateView()
    {
        UpdateProperties();
        UpdateVisualComponent();
    }

    public void UpdateVisualComponent()
    {
        isDirty = false;
        visualComponent.UpdateView(Blueprint.Visual, false);
    }

    public void ForceUpdateVisualComponent()
    {
        if (health > 0)
            UpdateVisualComponent();
    }

    public void StartHighlight(Action? callback) => visualComponent.StartHighlight(callback);

    public void StopHighlight(bool isImmediately) => visualComponent.StopHighlight(isImmediately);

    public void RemoveAllParticles() => effects.RemoveAllParticles();

    public void CreateTargetFlyEffect() => effects.CreateFlyEffect();

    public void TryDestroyFlyParticle() => effects.DestroyFlyEffect();

    public ITargetCollectible? GetTargetCollectible() => Blueprint.Visual.TargetCollectible;

    public void ChangeSortingLayerToUpper()
    {
        if (Blueprint.Visual.VisualSorter is { } sorter)
            visualComponent.ChangeSortingLayer(sorter.GetUpperSortingLayerName(), sorter.GetUpperSortingOrder());
    }

    /// <summary>A big object never counts for an object goal: its parts do.</summary>
    public bool IsTarget(TargetData? baseTargetData) => baseTargetData switch
    {
        ObjectTargetData goal => goal.ObjectType == ObjectType && !IsBigObject && (goal.Color is null || goal.Color == Color),
        ArtifactTargetData goal => goal.ObjectType == ObjectType,
        HeartsTargetData => ObjectType == ObjectType.Hamster,
        _ => false,
    };

    /// <summary>Offers a hit to its filter, its layers and itself. The callback runs when the object itself is to take it.</summary>
    public DamageAppliedType TryApplyDamage(DamageInfo? damageInfo, Action<BoardObject>? boardObjectDestroyCallback, IEntityLocker? bonusLockIgnore)
    {
        var result = damage.Offer(damageInfo, bonusLockIgnore);
        if (result == DamageAppliedType.Object)
            boardObjectDestroyCallback?.Invoke(this);
        return result;
    }

    public bool IsHittingAvailable(IEntityLocker? bonusLockIgnore, DamageType incomingDamageType) =>
        damage.IsHittingAvailable(bonusLockIgnore, incomingDamageType);

    public bool IsSpecialDirectionalDamageAvailable(DamageInfo damageInfo) => damage.IsDirectionAccepted(damageInfo);

    /// <summary>Fires its logic and takes one health. At zero a plain piece fades; any other kind runs the callback and is killed.</summary>
    public void Hit(Board board, DamageInfo? damageInfo, Action? preKillCallBack = null) => damage.Hit(board, damageInfo, preKillCallBack);

    /// <summary>Takes it off the board at once, with its layers; a rechargeable object gets its full health back instead.</summary>
    public void Kill(Board board) => damage.Kill(board);

    /// <summary>Empties its cell if that still holds it.</summary>
    public void TryClearMyCell()
    {
        if (Cell is { } cell && cell.Content == this)
            cell.Content = null;
    }

    /// <summary>Leaves its cell and destroys its scene object, bypassing the pool and its events.</summary>
    public void Destroy()
    {
        if (Cell?.Content is { IsBigObject: true, BigObjectComponent: { } big })
            big.Clear();
        else
            Cell?.Content = null;
        Owner.Destroy();
    }

    public override void AddProtection(Protection protection)
    {
        base.AddProtection(protection);
        ForceUpdateVisualComponent();
    }

    public override string ToString() => Cell is { } cell ? $"Cell [{cell.X},{cell.Y}] {ObjectType}" : ObjectType.ToString();

    internal void RaisePreKill() => preKill.Value?.Invoke(this);

    protected override void Protection_Destroyed(Protection protection, IEntityLocker? bonusLockIgnore)
    {
        base.Protection_Destroyed(protection, bonusLockIgnore);
        ForceUpdateVisualComponent();
    }

    protected override void Protection_Updated()
    {
        base.Protection_Updated();
        ForceUpdateVisualComponent();
    }

    protected override void OnCreated()
    {
        effects.ListenToModules();
        visualComponent.Updated += () => isDirty = false;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (isDirty)
            UpdateView();
        if (IsSpawnDefensed)
            currentSpawnDefenseTime -= deltaTime;
    }

    protected override void OnDisabled() => TryDestroyFlyParticle();

    protected override void OnDestroyed()
    {
        useModule.ExternalLogic?.ClearBoosters();
        useModule.IsColorBallTarget = false;
        Engine.Tweens.Tween.KillByTarget(Transform);
    }

    void InitBigObject()
    {
        if (Blueprint.BigObjectSettings is not { } block)
        {
            IsBigObject = false;
            return;
        }

        if (IsBigObject)
            return;

        IsBigObject = true;
        BigObjectComponent = Owner.GetOrAdd<BigObjectComponent>();
        colorModule.Enabled = false;
        useModule.ExternalLogic?.InitBigObjectParts(this);
        BigObjectComponent.InitBigObject(block, Cell, BigObjectOrientation);
    }

    InvalidOperationException MissingBlueprint() => new($"The objects library has no blueprint for {ObjectType}.");
}
