using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>One square of the board, with its own layers, its content, its four edges, its gravity and its locks.</summary>
public sealed class Cell : ProtectableObject
{
    /// <summary>The side of a cell in board units.</summary>
    public const float Size = 128;

    readonly EntityLock bonusLock = new();
    readonly EntityLock rocketLock = new();
    readonly EntityLock fallingLock = new();
    TilemapUnitsManager? tilemapUnitsManager;
    BoardObject? content;
    bool denyFallingTo;
    bool denyDiagonalFallingTo;
    bool denyInOutFalling;

    /// <summary>The id of the last damage that it took, so that the same one doesn't strike twice.</summary>
    int lastDamageId;

    /// <summary>Deals with a damage that has reached a cell's content itself, past all layers.</summary>
    public delegate void ContentHit(BoardObject content, Cell cell, DamageInfo damage);

    public event Action<Cell, bool>? IsActiveChanged;
    public event Action<Cell>? SpawnerChanged;
    public event Action<Cell>? ContentChanged;
    public event Action<Cell, bool>? DenyFallingToChanged;

    /// <summary>Raised when a holder releases the bonus lock; others may still hold it.</summary>
    public event Action<Cell>? BonusUnlocked;

    /// <summary>Raised when a wall on one of its edges has taken a hit; the wall may be gone.</summary>
    public event Action<Cell>? WallPostDestroyed;

    public int X { get; private set; }
    public int Y { get; private set; }
    public CellObject LeftCellObject { get; set; } = null!;
    public CellObject RightCellObject { get; set; } = null!;
    public CellObject TopCellObject { get; set; } = null!;
    public CellObject BottomCellObject { get; set; } = null!;
    public EligibleForBoosters EligibleForBoosters { get; set; }

    /// <summary>The side that a slide out of this cell tries first.</summary>
    public bool FallLeft { get; set; }

    /// <summary>Whether artifacts leave the board here.</summary>
    public bool IsBottom { get; set; }

    /// <summary>The toy that lies hidden under its floor.</summary>
    public UnderTileObject? UnderTileObject { get; set; }

    /// <summary>Whether it is part of the playing field.</summary>
    public new bool IsActive
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            UpdateTile();
            IsActiveChanged?.Invoke(this, value);
        }
    } = true;

    public Spawner? Spawner
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            UpdateTile();
            SpawnerChanged?.Invoke(this);
        }
    }

    /// <summary>The way in which objects fall out of it.</summary>
    public Direction GravitationDirection
    {
        get;
        set
        {
            field = value;
            Spawner?.RotateSpawnerView();
        }
    } = Direction.Down;

    /// <summary>The tint of its tile.</summary>
    public Color CenterColor
    {
        get;
        set
        {
            if (tilemapUnitsManager is null || field == value)
                return;

            field = value;
            UpdateTile();
        }
    } = Color.White;

    /// <summary>The object in it, which may be a big one anchored elsewhere. Setting it takes the object out of its former cell.</summary>
    public BoardObject? Content
    {
        get => content;
        set
        {
            var formerCell = value?.Cell;
            ChangeContent(value);
            formerCell?.TriggerContentChangedEvent();
            TriggerContentChangedEvent();
        }
    }

    public override Cell GetCell => this;

    public bool IsContentNull => content is null;
    public bool IsBigObjectRootCell => content is not null && content.Cell == this;
    public bool IsSlaveCell => content is not null && content.Cell != this;
    public bool IsActiveAndFilled => IsActive && content is not null;
    public bool IsActiveAndEmpty => IsActive && content is null;
    public bool IsActiveAndNotSpawner => IsActive && Spawner is null;
    public bool IsInactiveOrEmpty => !IsActiveAndFilled;
    public bool IsSuitableForMatch => IsActiveAndNotSpawner && content is not null;
    public bool IsEmptySpawnerSpawnDataObjects => Spawner?.SpawnData?.Objects is not { Length: > 0 };

    public bool IsSuitableToReshuffle =>
        IsActiveAndNotSpawner && content is { ObjectType: ObjectType.Object } && !DenyContentToBeMoved && !HasAboveContentProtection();

    /// <summary>Whether nothing may fall into it. The setter changes only the cell's own flag; its layers may deny as well.</summary>
    public bool DenyFallingTo
    {
        get => denyFallingTo || DenyInOutFalling;
        set
        {
            if (denyFallingTo == value)
                return;

            denyFallingTo = value;
            DenyFallingToChanged?.Invoke(this, value);
        }
    }

    public bool DenyDiagonalFallingTo { get => denyDiagonalFallingTo || DenyInOutFalling; set => denyDiagonalFallingTo = value; }

    public bool DenyInOutFalling
    {
        get => denyInOutFalling || Protection.GetCanFall(Protections) == PropertyEffect.ForceFalse;
        set => denyInOutFalling = value;
    }

    public bool DenyContentMatching => !Protection.GetCanBeMatched(Protections).Decide(content is null || content.ColorModule.CanBeMatched);
    public bool DenyContentToBeMoved => !Protection.GetCanBeMoved(Protections).Decide(content is null || content.MoveModule.Enabled);
    public bool DenyContentToBeFalling => !Protection.GetCanFall(Protections).Decide(content is null || content.FallModule.Enabled);

    /// <summary>A new list of the teleport ends on its edges.</summary>
    public List<Teleport> Teleports =>
        [.. new[] { TopCellObject, BottomCellObject, RightCellObject, LeftCellObject }.Select(edge => edge.Teleport).OfType<Teleport>()];

    public static Cell Create(int x, int y, TilemapUnitsManager? tilemapUnitsManager, Transform parent)
    {
        var cell = parent.Owner.AddChild($"Cell {x},{y}").Add<Cell>();
        cell.X = x;
        cell.Y = y;
        cell.tilemapUnitsManager = tilemapUnitsManager;
        return cell;
    }

    /// <summary>Applies a level's data except the layers and the content, which the board spawns.</summary>
    public void Init(CellData data, SpawnData defaultSpawnData, bool forceShowSpawner)
    {
        IsActive = data.IsActive;
        EligibleForBoosters = data.EligibleForBoosters;
        GravitationDirection = data.GravitationDirection;
        if (IsActive && data.HaveSpawner)
            Spawner.CreateOn(this, data.CustomSpawnData, defaultSpawnData, forceShowSpawner);
        else
            Spawner?.Destroy();

        bonusLock.UnlockAll();
        rocketLock.UnlockAll();
    }

    /// <summary>Destroys its layers and its content without raising destruction events.</summary>
    public void Clear(bool deactivate, bool areBorderObjectsRemovable)
    {
        while (Protections is [var layer, ..])
            DestroyProtection(layer);
        content?.Destroy();
        EligibleForBoosters = EligibleForBoosters.Neutral;
        if (deactivate)
            IsActive = false;
        if (areBorderObjectsRemovable)
            DestroyBorderObjects();
    }

    /// <summary>Sets the content without raising events. The object keeps its world position, from which the caller moves it in.</summary>
    public void ChangeContent(BoardObject? newContent)
    {
        newContent?.Cell?.ChangeContent(null);
        content?.Cell = null;
        content = newContent;
        if (newContent is null)
            return;

        newContent.Cell = this;
        newContent.Transform.SetParent(Transform, keepWorldPlacement: true);
        newContent.Transform.LocalPosition = newContent.Transform.LocalPosition with { Z = BoardObject.DefaultPosition.Z };
    }

    /// <summary>Lets a big object that is anchored elsewhere cover this cell, or with null release it.</summary>
    public void SetSlaveContent(BoardObject? value)
    {
        content = value;
        TriggerContentChangedEvent();
    }

    public void TriggerContentChangedEvent() => ContentChanged?.Invoke(this);

    public void UpdateTile() => tilemapUnitsManager?.OnCellBackgroundChanged(this);

    public void UpdateContentAndProtectionsSortingLayers()
    {
        content?.UpdateSortingLayers();
        foreach (var layer in Protections)
            layer.UpdateSortingLayers();
    }

    /// <summary>Keeps the content from being hit by anybody but the holder.</summary>
    public void LockBonus(IEntityLocker locker) => bonusLock.Lock(locker);

    public void UnlockBonus(IEntityLocker locker)
    {
        bonusLock.Unlock(locker);
        BonusUnlocked?.Invoke(this);
    }

    /// <summary>Whether anybody other than the given holder has the bonus lock.</summary>
    public bool IsBonusLocked(IEntityLocker? locker = null) => bonusLock.IsLocked(locker);

    public bool IsBonusLockContainsLocker(IEntityLocker locker) => bonusLock.IsLockContainsLocker(locker);

    /// <summary>Keeps objects from falling into the cell.</summary>
    public void LockFalling(IEntityLocker locker)
    {
        DenyFallingTo = true;
        fallingLock.Lock(locker);
    }

    public void UnLockFalling(IEntityLocker locker)
    {
        fallingLock.Unlock(locker);
        DenyFallingTo = fallingLock.IsLocked();
    }

    /// <summary>Whether anybody other than the given holder has the falling lock.</summary>
    public bool IsFallingLocked(IEntityLocker? locker = null) => fallingLock.IsLocked(locker);

    public bool IsFallingLockContainsLocker(IEntityLocker locker) => fallingLock.IsLockContainsLocker(locker);

    /// <summary>Claims the cell as a homing rocket's target.</summary>
    public void LockRocket(IEntityLocker locker) => rocketLock.Lock(locker);

    public void UnlockRocket(IEntityLocker locker) => rocketLock.Unlock(locker);

    public bool IsRocketLocked() => rocketLock.IsLocked();

    /// <summary>The edge on one side; null for anything but a single side.</summary>
    public CellObject? GetCellObjectForType(Direction side) => side switch
    {
        Direction.Left => LeftCellObject,
        Direction.Up => TopCellObject,
        Direction.Right => RightCellObject,
        Direction.Down => BottomCellObject,
        _ => null,
    };

    public bool IsContainsWall(Wall wall) =>
        LeftCellObject.Wall == wall || RightCellObject.Wall == wall || TopCellObject.Wall == wall || BottomCellObject.Wall == wall;

    /// <summary>Empties its edges, as far as the board has linked them yet.</summary>
    public void DestroyBorderObjects()
    {
        LeftCellObject?.Clear();
        RightCellObject?.Clear();
        TopCellObject?.Clear();
        BottomCellObject?.Clear();
    }

    /// <summary>
    /// One damage on the cell: its walls, then once for each damage id its content and its own layers. The callback runs when the
    /// content object itself is to take the hit.
    /// </summary>
    public void ApplyDamage(DamageInfo? damageInfo, ContentHit? boardObjectDestroyCallback, IEntityLocker? bonusLockIgnore)
    {
        if (damageInfo is null)
            return;

        TryDamageWalls(damageInfo);
        if (content is { IsSpecialDamageAcceptable: true })
        {
            OfferToContent(content, damageInfo, boardObjectDestroyCallback, bonusLockIgnore);
            return;
        }

        if (lastDamageId == damageInfo.id && damageInfo.inLevelBoosterType == InLevelBoosterType.None)
            return;

        if (content is not null && !IsDamageAppliedToTopPriorityProtectionOnly())
            DamageThroughContent(content, damageInfo, boardObjectDestroyCallback, bonusLockIgnore);
        else if (TryDamageLayers(damageInfo, bonusLockIgnore))
            lastDamageId = damageInfo.id;
    }

    /// <summary>Strikes the walls on the sides that the damage names; true when one took the hit.</summary>
    public bool TryDamageWalls(DamageInfo damageInfo)
    {
        if (!damageInfo.isDamageAppliedToWalls)
            return false;

        var isAnyHit = false;
        foreach (var side in (ReadOnlySpan<Direction>)[Direction.Left, Direction.Right, Direction.Up, Direction.Down])
            if ((damageInfo.direction & side) != 0 && GetCellObjectForType(side)?.Wall is { } wall)
                isAnyHit |= wall.TryHitBorderObject(damageInfo);

        if (isAnyHit)
            WallPostDestroyed?.Invoke(this);
        return isAnyHit;
    }

    public void ApplyWallsOnlyDamage(DamageInfo damageInfo) => TryDamageWalls(damageInfo);

    /// <summary>Whether its top layer shields the content.</summary>
    public bool IsDamageAppliedToTopPriorityProtectionOnly() => GetHighestPriorityProtection() is { IsAboveContent: true };

    public override string ToString() => $"Cell [{X},{Y}]";

    protected override void OnCreated() => FallLeft = Match3LevelsManager.Instance.RandomFloat <= 0.5f;

    protected override void Protection_Updated()
    {
        base.Protection_Updated();
        foreach (var layer in Protections)
            tilemapUnitsManager?.OnCellProtectionChanged(this, layer.ProtectionType);
    }

    void DamageThroughContent(BoardObject target, DamageInfo damageInfo, ContentHit? callback, IEntityLocker? bonusLockIgnore)
    {
        var passThrough = target.DamagePassThroughType;
        var result = OfferToContent(target, damageInfo, callback, bonusLockIgnore);
        var isContentHit = result == DamageAppliedType.Object;
        var isPassed = passThrough == DamagePassThroughType.AlwaysPass || passThrough == DamagePassThroughType.DestroyPass && isContentHit;
        var isLayerHit = isPassed && TryDamageLayers(damageInfo, bonusLockIgnore);
        if (!isContentHit && (isLayerHit || result is DamageAppliedType.Protection or DamageAppliedType.DamageComponentAbsorbed))
            lastDamageId = damageInfo.id;
    }

    /// <summary>The id is noted before the callback runs, since the hits that follow from it may come back to this cell.</summary>
    DamageAppliedType OfferToContent(BoardObject target, DamageInfo damageInfo, ContentHit? callback, IEntityLocker? bonusLockIgnore)
    {
        var result = target.TryApplyDamage(damageInfo, null, bonusLockIgnore);
        if (result != DamageAppliedType.Object)
            return result;

        lastDamageId = damageInfo.id;
        callback?.Invoke(target, this, damageInfo);
        return result;
    }

    bool TryDamageLayers(DamageInfo damageInfo, IEntityLocker? bonusLockIgnore) =>
        TryApplyDamageToProtection(damageInfo, bonusLockIgnore, null) == ApplyingDamageResultType.Applied;
}
