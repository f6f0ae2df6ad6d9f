using System.Numerics;
using Engine.Drawing;

namespace Engine.Touch;

/// <summary>One touch, from press to release.</summary>
public sealed class Contact
{
    readonly Camera? camera;
    readonly double startTime = Time.RealNow;

    internal Contact(Vector2 point)
    {
        Start = Point = point;
        (Hit, camera) = Picking.Find(point);
    }

    /// <summary>The screen point of the press.</summary>
    public Vector2 Start { get; }

    /// <summary>The current screen point.</summary>
    public Vector2 Point { get; internal set; }

    /// <summary>The object that was hit by the press.</summary>
    public SceneObject? Hit { get; }

    /// <summary>The object under it now; null once the press was cancelled.</summary>
    public SceneObject? Below => IsCancelled ? null : Picking.At(Point);

    /// <summary>Unscaled seconds since the press.</summary>
    public double Age => Time.RealNow - startTime;

    /// <summary>Whether the press was cancelled, by a drag or because the interface was disabled.</summary>
    public bool IsCancelled { get; private set; }

    public float Distance => Vector2.Distance(Start, Point);

    /// <summary>Cancels the press. The touch can still become a drag.</summary>
    public void Cancel() => IsCancelled = true;

    /// <summary>Its position in the local space of a transform that the same camera draws.</summary>
    public Vector2 SeenFrom(Transform transform) => SeenFrom(transform, Point);

    /// <summary>The distance dragged, in the local space of a transform that the same camera draws.</summary>
    public Vector2 DragSeenFrom(Transform transform) => SeenFrom(transform, Point) - SeenFrom(transform, DragStart);

    /// <summary>The point at which it crossed the drag threshold.</summary>
    internal Vector2 DragStart { get; set; }

    Vector2 SeenFrom(Transform transform, Vector2 point)
    {
        var local = transform.InverseTransformPoint(Picking.ToWorld(point, camera, transform.Position.Z));
        return new Vector2(local.X, local.Y);
    }
}
