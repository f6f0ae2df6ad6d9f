using System.Numerics;
using Engine.Interface;

namespace Engine.Drawing;

/// <summary>
/// Clips everything on and below its object to the inside of a rectangle, or to its outside. The rectangle follows a transform. Nested
/// clip rectangles all apply.
/// </summary>
public sealed class ClipRectangle : Component
{
    /// <summary>The rectangle in the local space of <see cref="frame"/>; null for the object's own <see cref="RectTransform"/>.</summary>
    public Rect? area;

    /// <summary>The transform that the area follows; null for the object's own.</summary>
    public Transform? frame;

    /// <summary>Hides what lies inside instead of what lies outside.</summary>
    public bool hidesInside;

    /// <summary>The enclosing clip rectangle.</summary>
    internal ClipRectangle? outer;

    Transform Frame => frame.IsAlive() ? frame : Transform;

    Rect Area => area ?? (Find<RectTransform>() is { } rect ? new Rect(rect.Min, rect.Max) : default);

    /// <summary>Whether a world point is clipped.</summary>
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
