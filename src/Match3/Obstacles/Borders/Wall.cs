using System.Numerics;
using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// A wall on a cell's edge. It breaks when one damage has hit it as often as its kind requires; separate damages never add up.
/// </summary>
public sealed class Wall : DrawnBorderObject
{
    /// <summary>Draws the walls on left and right edges over those that they meet.</summary>
    public const int HorizontalWallsSortingOrderShift = 10;

    public const float WallSpriteMainZ = -10;

    static readonly Static<Action<Wall, Cell?>?> wallPreDestroyed = new(() => null);

    /// <summary>The hits taken, by damage id.</summary>
    readonly Dictionary<int, int> damages = [];

    /// <summary>Raised when a wall is about to go; the cell is its dependent one.</summary>
    public static event Action<Wall, Cell?> WallPreDestroyed
    {
        add => wallPreDestroyed.Value += value;
        remove => wallPreDestroyed.Value -= value;
    }

    public WallType Type { get; private set; }

    bool IsOnSideEdge => Direction is Direction.Left or Direction.Right;

    public static Wall? Create(Cell cell, Transform parent, WallObjectData data) => Create(cell, data.Direction, parent, data.WallType);

    /// <summary>Puts a wall on one side of a cell. Its picture is drawn for the top edge and turned; the wall itself is not.</summary>
    public static Wall? Create(Cell cell, Direction direction, Transform parent, WallType type)
    {
        if (EdgeFor<Wall>(cell, direction) is not { } edge)
            return null;

        var wall = edge.CreateBorderObject<Wall>(TemplateKind.Wall, parent, MiddleOfEdge(cell, direction), Quaternion.Identity);
        wall.DependentCell = cell;
        wall.Init(type, direction);

        var picture = wall.visualComponent.Sprite;
        picture.Transform.LocalAngle = AngleTowards(direction);
        picture.Transform.LocalPosition = new Vector3(0, 0, WallSpriteMainZ);

        // Whichever of its two cells the wall was made for, the light falls on it from the upper left.
        picture.IsFlippedY = direction is Direction.Down or Direction.Right;
        return wall;
    }

    public void Init(WallType wallType, Direction direction)
    {
        Blueprint = Library.Blueprints?[wallType] ?? throw new InvalidOperationException($"The objects library has no {wallType} wall.");
        Type = wallType;
        Direction = direction;
        InitVisualComponent();
    }

    public void InitVisualComponent()
    {
        visualComponent.Init(this, Blueprint.Visual, true);
        var order = (Blueprint.Visual.SpecialSortingOrder ?? 0) + (IsOnSideEdge ? HorizontalWallsSortingOrderShift : 0);
        visualComponent.ChangeSortingLayer(SortingLayerNames.ObjectProtections, order);
    }

    public override bool TryHitBorderObject(DamageInfo damageInfo)
    {
        if (!IsReachedFrom(damageInfo.cell) || !Accepts(damageInfo))
            return false;

        AcceptDamage(damageInfo.id);
        TryDestroyWall();
        return true;
    }

    public override bool TryForceDestroy()
    {
        DestroyWall();
        return true;
    }

    public void ForceResetDamageById(int id) => damages.Remove(id);

    public bool CanDestroyByBooster(DamageInfo? damageInfo)
    {
        if (damageInfo is null || !IsDamageApplicableByDirection(damageInfo.direction) || !Accepts(BorderObjectsDamageType.Boosters))
            return false;
        if (damageInfo.damageType is DamageType.NeighborMatch or DamageType.NeighborDestroy)
            return false;
        if (damageInfo.damageType == DamageType.ColorBallAoe && Type == WallType.Stone)
            return false;

        return damageInfo.inLevelBoosterType != InLevelBoosterType.None
            || damageInfo.boosterType != BoosterType.None && !Blueprint.IgnoreDamageFrom.Contains(damageInfo.type);
    }

    /// <summary>Whether a damage comes across the wall rather than along it.</summary>
    public bool IsDamageApplicableByDirection(Direction damageDirection) =>
        (damageDirection & (IsOnSideEdge ? Direction.Horizontal : Direction.Vertical)) != 0;

    public void AcceptDamage(int damageId) => damages[damageId] = damages.GetValueOrDefault(damageId) + 1;

    /// <summary>Destroys the wall if any one damage has hit it often enough.</summary>
    public bool TryDestroyWall() => damages.Values.Any(hits => hits >= Blueprint.MaxHealth) && TryForceDestroy();

    public void DestroyWall()
    {
        EntitySounds.PlayLoss(Type, healthLeft: 0);
        wallPreDestroyed.Value?.Invoke(this, DependentCell);
        visualComponent.ProcessDestroyAnimation(true, null, false);
        DependentCell = null;
        Owner.Destroy();
    }

    /// <summary>When a layer covers the dependent cell, only a damage from the uncovered cell on the other side gets to the wall.</summary>
    bool IsReachedFrom(Cell? source)
    {
        if (DependentCell is null)
            return false;

        return !DependentCell.HasAboveContentProtection() || source is not null && source.IsContainsWall(this) && !source.HasAboveContentProtection();
    }

    bool Accepts(DamageInfo damage) =>
        CanDestroyByBooster(damage)
        || damage.damageType == DamageType.ColorBallAoe && Accepts(BorderObjectsDamageType.ColorBall)
        || damage.damageType == DamageType.NeighborMatch && Accepts(BorderObjectsDamageType.Match);

    bool Accepts(BorderObjectsDamageType kind) => Blueprint.AppliedDamage.HasFlag(kind);
}
