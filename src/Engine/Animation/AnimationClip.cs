using Engine.Formats;

namespace Engine.Animation;

/// <summary>Curves and events that animate an object and its children. Loaded from packed content or built in code.</summary>
public sealed class AnimationClip : Asset
{
    internal readonly record struct Curve(string Target, string Property, AnimationCurve Values);

    internal readonly List<Curve> curves = [];

    /// <summary>In order of time.</summary>
    internal readonly List<ClipEventRecord> events = [];

    readonly float minDuration;

    public AnimationClip() { }

    /// <summary>The clip lasts at least <paramref name="duration"/> seconds, and longer if a curve or event does.</summary>
    public AnimationClip(string name, float duration = 0, bool loops = false)
    {
        Name = name;
        minDuration = duration;
        Duration = duration;
        Loops = loops;
    }

    internal AnimationClip(ClipRecord record) : this(record.path, record.duration, record.loops)
    {
        foreach (var curve in record.curves)
            Add(curve.target, curve.property, new AnimationCurve(
                [.. curve.keys.Select(key => new Keyframe(key.time, key.value, key.inTangent, key.outTangent))]));
        foreach (var clipEvent in record.events)
            Call(clipEvent);
    }

    /// <summary>Seconds, up to the last key or event.</summary>
    public float Duration { get; private set; }

    public bool Loops { get; set; }

    /// <summary>
    /// Animates a property: "position.x", "rotation", "scale.y", "anchoredPosition.x", "size.y", "color.a", "active", or
    /// "Component.Member". The target is a path of child names, empty for the object itself. Replaces any earlier curve for that
    /// property.
    /// </summary>
    public AnimationClip Add(string target, string property, AnimationCurve values)
    {
        curves.RemoveAll(curve => curve.Target == target && curve.Property == property);
        curves.Add(new Curve(target, property, values));
        return UpdateDuration();
    }

    /// <summary>Adds an event that calls the methods of that name on the animated object's components.</summary>
    public AnimationClip Call(float time, string method) => Call(new ClipEventRecord { time = time, method = method });

    AnimationClip Call(ClipEventRecord clipEvent)
    {
        var index = events.FindIndex(other => other.time > clipEvent.time);
        events.Insert(index < 0 ? events.Count : index, clipEvent);
        return UpdateDuration();
    }

    AnimationClip UpdateDuration()
    {
        Duration = events.Count > 0 ? Math.Max(minDuration, events[^1].time) : minDuration;
        foreach (var curve in curves)
            Duration = Math.Max(Duration, curve.Values.Duration);
        return this;
    }
}
