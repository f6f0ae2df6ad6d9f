using System.Numerics;
using Engine;
using Modules.Logging;

namespace Modules.Match3;

/// <summary>Something on the edge of a cell. Nothing falls or is swapped across such an edge.</summary>
public abstract class BorderObject : Component
{
    /// <summary>The side of the dependent cell on which it stands.</summary>
    public Direction Direction { get; set; }

    /// <summary>The cell for which it was created; null once it is destroyed.</summary>
    public Cell? DependentCell { get; set; }

    /// <summary>True when it took the hit.</summary>
    public virtual bool TryHitBorderObject(DamageInfo damageInfo) => false;

    /// <summary>True when it is of a kind that can be destroyed, and now is.</summary>
    public virtual bool TryForceDestroy() => false;

    /// <summary>The edge on which a T is to be created; null, with an error, for anything but a single side.</summary>
    protected static CellObject? EdgeFor<T>(Cell cell, Direction side) where T : BorderObject
    {
        var edge = cell.GetCellObjectForType(side);
        if (edge is null)
            CustomDebug.LogError($"Trying to create {typeof(T).Name} with incorrect direction {side}");
        return edge;
    }

    /// <summary>The angle that turns "up" towards a side.</summary>
    protected static float AngleTowards(Direction side) => side switch
    {
        Direction.Left => 90,
        Direction.Right => -90,
        Direction.Down => 180,
        _ => 0,
    };

    /// <summary>The world position of the middle of a cell's edge.</summary>
    protected static Vector3 MiddleOfEdge(Cell cell, Direction side) =>
        cell.Transform.TransformPoint(Vector3.Transform(new Vector3(0, Cell.Size / 2, 0), Rotations.About(AngleTowards(side))));
}
