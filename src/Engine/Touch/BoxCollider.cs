using System.Numerics;
using Engine.Drawing;

namespace Engine.Touch;

/// <summary>
/// A hit box for touches on a world object, sorted like a sprite on the default layer. It is ignored on an object with a graphic that
/// catches touches.
/// </summary>
public sealed class BoxCollider : Component
{
    static readonly Static<List<BoxCollider>> all = new(() => []);

    /// <summary>In the object's units. A negative one is never hit.</summary>
    public Vector2 size = new(100);

    /// <summary>The centre in local space.</summary>
    public Vector2 offset;

    internal static List<BoxCollider> All => all.Value;

    internal bool Contains(Vector3 worldPoint)
    {
        var local = Transform.InverseTransformPoint(worldPoint);
        var point = new Vector2(local.X, local.Y) - offset;
        return MathF.Abs(point.X) <= size.X / 2 && MathF.Abs(point.Y) <= size.Y / 2 && !HasGraphic;
    }

    bool HasGraphic
    {
        get
        {
            foreach (var component in Owner.ComponentList)
                if (component is Graphic { catchesTouches: true })
                    return true;

            return false;
        }
    }

    private protected override void OnSwitched()
    {
        if (isOn)
            all.Value.Add(this);
        else
            all.Value.Remove(this);
    }
}
