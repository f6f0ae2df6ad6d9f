using System.Numerics;
using Engine.Drawing;

namespace Engine.Touch;

/// <summary>
/// A rectangle that catches touches for an object of the world, as a plain sprite in its place would. On the object of a
/// graphic that catches touches it adds nothing.
/// </summary>
public sealed class BoxCollider : Component
{
    static readonly Static<List<BoxCollider>> all = new(() => []);

    /// <summary>In the object's units. A negative one is never hit.</summary>
    public Vector2 size = new(100);

    /// <summary>From the object to the middle.</summary>
    public Vector2 offset;

    internal static List<BoxCollider> All => all.Value;

    internal bool Contains(Vector3 worldPoint)
    {
        var local = Transform.InverseTransformPoint(worldPoint);
        var place = new Vector2(local.X, local.Y) - offset;
        return MathF.Abs(place.X) <= size.X / 2 && MathF.Abs(place.Y) <= size.Y / 2 && !HasGraphic;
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
