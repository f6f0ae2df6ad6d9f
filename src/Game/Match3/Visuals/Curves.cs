using Engine.Animation;

namespace Quenlith.Match3;

/// <summary>Curves over 0 to 1 for motions and particles.</summary>
static class Curves
{
    /// <summary>Starts slowly and arrives at full speed.</summary>
    internal static AnimationCurve EaseIn => Slopes(start: 0, end: 2);

    /// <summary>Starts at full speed and comes to rest.</summary>
    internal static AnimationCurve EaseOut => Slopes(start: 2.4f, end: 0);

    internal static AnimationCurve EaseInOut => Slopes(start: 0, end: 0);

    /// <summary>From 0 to 1, with these speeds at the ends. A negative start draws back first, a negative end overshoots.</summary>
    internal static AnimationCurve Slopes(float start, float end) => new(new Keyframe(0, 0, start, start), new Keyframe(1, 1, end, end));

    /// <summary>A swing that sets off at once from the first point, as if struck, and turns at each of the others.</summary>
    internal static AnimationCurve Swing(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var curve = AnimationCurve.Smooth(points);
        var slope = 2 * (points[1].Value - points[0].Value) / (points[1].Time - points[0].Time);
        curve.keys[0] = new Keyframe(points[0].Time, points[0].Value, slope, slope);
        return curve;
    }
}
