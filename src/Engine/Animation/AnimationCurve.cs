namespace Engine.Animation;

/// <summary>A value over time, interpolated between keyframes and clamped to the first and last value outside them.</summary>
public sealed class AnimationCurve
{
    /// <summary>In order of time. Two keys at one time make a jump.</summary>
    public List<Keyframe> keys = [];

    public AnimationCurve() { }

    public AnimationCurve(params ReadOnlySpan<Keyframe> keys)
    {
        foreach (var key in keys)
            Add(key);
    }

    /// <summary>The time of the last key.</summary>
    public float Duration => keys.Count == 0 ? 0 : keys[^1].time;

    /// <summary>A straight line between two points.</summary>
    public static AnimationCurve Linear(float startTime = 0, float start = 0, float endTime = 1, float end = 1)
    {
        var slope = endTime == startTime ? 0 : (end - start) / (endTime - startTime);
        return new AnimationCurve(new Keyframe(startTime, start, slope, slope), new Keyframe(endTime, end, slope, slope));
    }

    /// <summary>A curve through the points, with flat tangents at each.</summary>
    public static AnimationCurve Smooth(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var curve = new AnimationCurve();
        foreach (var (time, value) in points)
            curve.Add(new Keyframe(time, value));
        return curve;
    }

    public static AnimationCurve Constant(float value) => new(new Keyframe(0, value));

    /// <summary>Inserts a key in time order, after any with the same time.</summary>
    public void Add(Keyframe key)
    {
        var index = keys.Count;
        while (index > 0 && keys[index - 1].time > key.time)
            index--;
        keys.Insert(index, key);
    }

    public float Evaluate(float time)
    {
        if (keys.Count == 0)
            return 0;
        if (time < keys[0].time)
            return keys[0].value;

        var index = keys.Count - 1;
        while (index > 0 && keys[index].time > time)
            index--;
        return index == keys.Count - 1 ? keys[index].value : Interpolate(keys[index], keys[index + 1], time);
    }

    static float Interpolate(in Keyframe from, in Keyframe to, float time)
    {
        if (!float.IsFinite(from.outTangent) || !float.IsFinite(to.inTangent))
            return from.value;

        var span = to.time - from.time;
        var t = (time - from.time) / span;
        var rest = 1 - t;
        return rest * rest * ((1 + 2 * t) * from.value + t * span * from.outTangent)
            + t * t * ((1 + 2 * rest) * to.value - rest * span * to.inTangent);
    }
}
