/*
 * Builds tweens that read a property of a transform and write it back through a pair of delegates.
 * Apart from Follow, which builds a PathTween and sets the target itself, the methods all end in
 * Of. It makes the transform the tween's target, by which Tween.KillByTarget finds tweens that
 * aren't steps of a sequence. Rotations also pass through Shortest, which replaces the end angle
 * by the nearest equivalent.
 */
using System.Numerics;

namespace Engine.Tweens;

/// <summary>Tweens of a transform's position, rotation and scale. Angles are about z.</summary>
public static class TransformTweens
{
    public static Tween<Vector3> MoveTo(this Transform transform, Vector3 position, float duration) =>
        Of(transform, () => transform.Position, value => transform.Position = value, position, duration);

    /// <summary>
    /// Reads the position anew at each write and replaces only X, so tweens of the other axes can
    /// run at the same time. A simultaneous MoveTo writes the whole vector, X included.
    /// </summary>
    public static Tween<float> MoveXTo(this Transform transform, float x, float duration) =>
        Of(transform, () => transform.Position.X,
            value => transform.Position = transform.Position with { X = value }, x, duration);

    public static Tween<float> MoveYTo(this Transform transform, float y, float duration) =>
        Of(transform, () => transform.Position.Y,
            value => transform.Position = transform.Position with { Y = value }, y, duration);

    public static Tween<float> MoveZTo(this Transform transform, float z, float duration) =>
        Of(transform, () => transform.Position.Z,
            value => transform.Position = transform.Position with { Z = value }, z, duration);

    /// <summary>
    /// Writes the same property as ShakeTweens.ShakePosition, so the two compete when they run
    /// together on one transform.
    /// </summary>
    public static Tween<Vector3> LocalMoveTo(this Transform transform, Vector3 position, float duration) =>
        Of(transform, () => transform.LocalPosition, value => transform.LocalPosition = value, position, duration);

    public static Tween<float> LocalMoveXTo(this Transform transform, float x, float duration) =>
        Of(transform, () => transform.LocalPosition.X,
            value => transform.LocalPosition = transform.LocalPosition with { X = value }, x, duration);

    public static Tween<float> LocalMoveYTo(this Transform transform, float y, float duration) =>
        Of(transform, () => transform.LocalPosition.Y,
            value => transform.LocalPosition = transform.LocalPosition with { Y = value }, y, duration);

    /// <summary>Tweens the world angle the shortest way; a relative tween adds the whole angle.</summary>
    public static Tween<float> RotateTo(this Transform transform, float angle, float duration) =>
        Shortest(Of(transform, () => transform.Angle, value => transform.Angle = value, angle, duration));

    /// <summary>Tweens the local angle the shortest way; a relative tween adds the whole angle.</summary>
    public static Tween<float> LocalRotateTo(this Transform transform, float angle, float duration) =>
        Shortest(Of(transform, () => transform.LocalAngle, value => transform.LocalAngle = value, angle, duration));

    public static Tween<Vector3> ScaleTo(this Transform transform, Vector3 scale, float duration) =>
        Of(transform, () => transform.LocalScale, value => transform.LocalScale = value, scale, duration);

    /// <summary>The same size on all axes.</summary>
    public static Tween<Vector3> ScaleTo(this Transform transform, float scale, float duration) =>
        transform.ScaleTo(new Vector3(scale), duration);

    /// <summary>
    /// Keeps the X and Z that the scale has at each write, not those from when the tween began.
    /// </summary>
    public static Tween<float> ScaleYTo(this Transform transform, float scale, float duration) =>
        Of(transform, () => transform.LocalScale.Y,
            value => transform.LocalScale = transform.LocalScale with { Y = value }, scale, duration);

    /// <summary>Moves it from its position through the points, in straight lines or on a spline.</summary>
    public static PathTween Follow(this Transform transform, IEnumerable<Vector3> points, float duration,
        bool isSmooth = false) =>
        new(transform, points, isSmooth, duration) { Target = transform };

    static Tween<T> Of<T>(Transform transform, Func<T> get, Action<T> set, T end, float duration) =>
        new(get, set, end, duration) { Target = transform };

    /// <summary>
    /// Changes the given tween and returns that same instance, so it can wrap a call of Of.
    /// </summary>
    static Tween<float> Shortest(Tween<float> tween)
    {
        // The remainder lies between -180 and 180. From 350 to 10 the difference of -340 becomes
        // 20, so the tween ends at 370 and turns forwards through 360. A difference of exactly 180
        // or -180 keeps its sign, which decides the direction of a half turn.
        tween.nearest = static (start, end) => start + MathF.IEEERemainder(end - start, 360);
        return tween;
    }
}
