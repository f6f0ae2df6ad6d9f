using System.Numerics;

namespace Engine.Tweens;

/// <summary>Moves a transform from its position through world points, at constant speed unless eased.</summary>
public sealed class PathTween(Transform transform, IEnumerable<Vector3> points, bool isSmooth, float duration)
    : ValueTween(duration)
{
    /// <summary>The first is the start, which is known only when the tween begins.</summary>
    readonly Vector3[] points = [.. points.Prepend(Vector3.Zero)];

    SplinePath path = null!;
    bool keepsDepth;
    float? angleOffset;
    float lookAhead;

    /// <summary>Moves it over x and y only.</summary>
    public PathTween KeepingDepth()
    {
        keepsDepth = true;
        return this;
    }

    /// <summary>
    /// Points its x axis, plus the angle, at the position that lies <paramref name="ahead"/> further along the path, as a fraction
    /// of it.
    /// </summary>
    public PathTween Turning(float angle = 0, float ahead = 0.01f)
    {
        angleOffset = angle;
        lookAhead = ahead;
        return this;
    }

    protected override void ReadStart()
    {
        var start = transform.Position;
        points[0] = start;
        if (keepsDepth)
            foreach (ref var point in points.AsSpan())
                point.Z = start.Z;
        path = new SplinePath(points, isSmooth);
    }

    protected override void Write(float progress, int times)
    {
        var shift = (path.At(1) - path.At(0)) * times;
        var position = path.At(progress) + shift;
        transform.Position = keepsDepth ? position with { Z = transform.Position.Z } : position;
        if (angleOffset is not { } angle)
            return;

        var (from, to) = progress + lookAhead <= 1 ? (progress, progress + lookAhead) : (1 - lookAhead, 1);
        var direction = path.At(to) - path.At(from);
        if (direction.X != 0 || direction.Y != 0)
            transform.Angle = Rotations.AngleOf(direction.AsVector2()) + angle;
    }
}
