using System.Numerics;
using Engine.Interface;

namespace Engine.Drawing;

/// <summary>
/// Limits where everything on and below its object is drawn: only inside a rectangle, or only outside. The rectangle moves
/// and turns with a transform. Several on one branch all hold.
/// </summary>
public sealed class ClipRectangle : Component
{
    /// <summary>In units of the frame; without one, the object's own rectangle in the interface.</summary>
    public Rect? area;

    /// <summary>The transform that the area moves with; without one, the object's own.</summary>
    public Transform? frame;

    /// <summary>Hides what lies inside instead of what lies outside.</summary>
    public bool hidesInside;

    /// <summary>The next one further up.</summary>
    internal ClipRectangle? outer;

    Transform Frame => frame.IsAlive() ? frame : Transform;

    Rect Area => area ?? (Find<RectTransform>() is { } rect ? new Rect(rect.Min, rect.Max) : default);

    /// <summary>Whether nothing is drawn at a point of the world.</summary>
    internal bool Hides(Vector3 point)
    {
        var local = Frame.InverseTransformPoint(point);
        return Area.Contains(new Vector2(local.X, local.Y)) == hidesInside;
    }

    /// <summary>The four sides as lines in the world, positive towards the inside.</summary>
    internal void GetSides(Span<Vector3> sides)
    {
        Matrix4x4.Invert(Frame.World, out var toLocal);
        var rectangle = Area;
        var x = new Vector3(toLocal.M11, toLocal.M21, toLocal.M41);
        var y = new Vector3(toLocal.M12, toLocal.M22, toLocal.M42);
        sides[0] = x - new Vector3(0, 0, rectangle.Min.X);
        sides[1] = new Vector3(0, 0, rectangle.Max.X) - x;
        sides[2] = y - new Vector3(0, 0, rectangle.Min.Y);
        sides[3] = new Vector3(0, 0, rectangle.Max.Y) - y;
    }

    private protected override void OnSwitched() => ClipRectangles.Switch(isOn);
}
