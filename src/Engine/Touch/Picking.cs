using System.Numerics;
using Engine.Drawing;
using Engine.Interface;

namespace Engine.Touch;

/// <summary>
/// Hit testing: finds the frontmost touchable graphic or collider, in reverse drawing order. Nothing outside the screen is hit.
/// </summary>
public static class Picking
{
    static readonly Rect screen = new(Vector2.Zero, new Vector2(Screen.Width, Screen.Height));

    /// <summary>The object that a finger at a point of the screen would touch.</summary>
    public static SceneObject? At(Vector2 point) => Find(point).Hit;

    /// <summary>The screen point of an object's rectangle centre, or of its position.</summary>
    public static Vector2 PointOf(SceneObject target)
    {
        var transform = target.Transform;
        var middle = target.Find<RectTransform>() is { } rect ? (rect.Min + rect.Max) / 2 : Vector2.Zero;
        var worldPoint = transform.TransformPoint(new Vector3(middle, 0));
        var canvas = target.FindInParents<Canvas>()?.Root;
        var camera = canvas is { IsInWorld: false } ? canvas.Camera : CameraOf(target);
        var point = camera?.WorldToScreen(worldPoint) ?? worldPoint + new Vector3(screen.Size / 2, 0);
        return new Vector2(point.X, point.Y);
    }

    /// <summary>The hit object, with the camera that shows it.</summary>
    internal static (SceneObject? Hit, Camera? Camera) Find(Vector2 point)
    {
        if (!screen.Contains(point))
            return default;
        if (Find(point, null) is { } onTop)
            return (onTop, null);

        var cameras = Cameras.All;
        for (var i = cameras.Count - 1; i >= 0; i--)
            if (cameras[i].target is null && Find(point, cameras[i]) is { } hit)
                return (hit, cameras[i]);

        return default;
    }

    /// <summary>The point of the world that a camera shows at a point of the screen, at a given depth.</summary>
    internal static Vector3 ToWorld(Vector2 point, Camera? camera, float z) => camera is null
        ? new Vector3(point - screen.Size / 2, z)
        : camera.ScreenToWorld(new Vector3(point, z - camera.Transform.Position.Z));

    static SceneObject? Find(Vector2 point, Camera? camera)
    {
        SceneObject? front = null;
        var frontOrder = default(DrawOrder);
        foreach (var canvas in Canvases.Drawn)
            if (canvas.IsDrawnBy(camera) && canvas.TakesTouches && DrawOrder.Of(canvas, camera) is var order && IsInFront(order)
                && Find(canvas, point, camera) is { } hit)
            {
                front = hit;
                frontOrder = order;
            }

        if (camera is null)
            return front;

        foreach (var collider in BoxCollider.All)
            if (camera.Sees(collider.Owner.Layer) && DrawOrder.Of(collider, camera) is var order && IsInFront(order)
                && collider.Contains(ToWorld(point, camera, collider.Transform.Position.Z)))
            {
                front = collider.Owner;
                frontOrder = order;
            }

        return front;

        bool IsInFront(DrawOrder order) => front is null || order.CompareTo(frontOrder) > 0;
    }

    static SceneObject? Find(Canvas canvas, Vector2 point, Camera? camera)
    {
        var graphics = canvas.DrawnGraphics;
        for (var i = graphics.Count - 1; i >= 0; i--)
            if (graphics[i] is { IsTouchable: true } graphic
                && ToWorld(point, camera, graphic.Transform.Position.Z) is var worldPoint
                && graphic.RectTransform.Contains(worldPoint) && !graphic.IsClippedAt(worldPoint))
                return graphic.Owner;

        return null;
    }

    static Camera? CameraOf(SceneObject target)
    {
        foreach (var camera in Cameras.All)
            if (camera.target is null && camera.Sees(target.Layer))
                return camera;

        return null;
    }
}
