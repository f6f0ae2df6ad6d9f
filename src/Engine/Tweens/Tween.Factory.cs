using Engine.Interface;

namespace Engine.Tweens;

/// <summary>Tweens of any value, and the end of whole groups.</summary>
public abstract partial class Tween
{
    /// <summary>All tweens that are not over and no step of a sequence, for tools that look for leaks.</summary>
    public static IEnumerable<Tween> Running => RunningTweens.All;

    /// <summary>Brings any value to another. Floats, whole numbers, vectors and colours have values in between.</summary>
    public static Tween<T> To<T>(Func<T> get, Action<T> set, T end, float duration) => new(get, set, end, duration);

    /// <summary>Writes a share that grows from 0 to 1, exactly 1 at the end.</summary>
    public static ValueTween Run(float duration, Action<float> set) => Run(duration, set, static (set, share) => set(share));

    /// <summary>The same without a closure, for motions that start by the hundred: the state is handed to the writer.</summary>
    public static ValueTween Run<TState>(float duration, TState state, Action<TState, float> set) => new ProgressTween<TState>(duration, state, set);

    /// <summary>Ends all tweens that carry the id, as they stand or completed.</summary>
    public static void KillById(object id, bool complete = false) =>
        RunningTweens.Kill(id, static (tween, id) => id.Equals(tween.Id), complete);

    /// <summary>
    /// Ends all tweens of exactly that target; a scene object and a rectangle stand for their transform too. Steps of a sequence
    /// aren't found, only the sequence if it has the target itself.
    /// </summary>
    public static void KillByTarget(object target, bool complete = false)
    {
        var transform = (target as SceneObject)?.Transform ?? (target as RectTransform)?.Transform;
        RunningTweens.Kill((target, transform), static (tween, key) => tween.Target is { } own && (own == key.target || own == key.transform), complete);
    }
}
