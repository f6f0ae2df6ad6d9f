using Engine.Animation;

namespace Engine.Tweens;

/// <summary>Chainable settings for a new tween.</summary>
public static class TweenSettings
{
    /// <summary>
    /// Sets the ease; the default is linear. Flashes end at the end value after an odd number of strokes, else at the start.
    /// </summary>
    public static T Ease<T>(this T tween, Ease ease, int strokes = Easing.FlashStrokes) where T : Tween
    {
        tween.ease = ease;
        tween.strokes = strokes;
        tween.curve = null;
        return tween;
    }

    /// <summary>
    /// Eases by a curve over 0 to 1, whose values may overshoot. A value tween ends where the curve ends; a sequence is forced to
    /// its end.
    /// </summary>
    public static T Ease<T>(this T tween, AnimationCurve? curve) where T : Tween
    {
        tween.curve = curve;
        return tween;
    }

    public static T Delayed<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = seconds;
        return tween;
    }

    /// <summary>Sets the total number of loops; endless by default.</summary>
    public static T Looped<T>(this T tween, int loops = Tween.Endless, LoopKind kind = LoopKind.Restart) where T : Tween
    {
        tween.loops = loops < 0 ? Tween.Endless : Math.Max(loops, 1);
        tween.loopKind = kind;
        return tween;
    }

    /// <summary>Runs in real time, whatever the time scale.</summary>
    public static T Unscaled<T>(this T tween, bool isUnscaled = true) where T : Tween
    {
        tween.isUnscaled = isUnscaled;
        return tween;
    }

    /// <summary>Follows the time scale, but never runs slower than real time: a pause doesn't hold it up.</summary>
    public static T Unpausable<T>(this T tween) where T : Tween
    {
        tween.isUnpausable = true;
        return tween;
    }

    /// <summary>Keeps the tween after it completes, so that it can be rewound and replayed until it is killed.</summary>
    public static T Kept<T>(this T tween) where T : Tween
    {
        tween.isKept = true;
        return tween;
    }

    /// <summary>Starts paused.</summary>
    public static T Paused<T>(this T tween) where T : Tween
    {
        tween.Pause();
        return tween;
    }

    /// <summary>Sets the id for <see cref="Tween.KillById"/>.</summary>
    public static T WithId<T>(this T tween, object? id) where T : Tween
    {
        tween.Id = id;
        return tween;
    }

    /// <summary>Sets the target: the tween is dropped when that is destroyed, and <see cref="Tween.KillByTarget"/> finds it.</summary>
    public static T WithTarget<T>(this T tween, object? target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    /// <summary>Adds a callback that runs after every update.</summary>
    public static T WhenUpdated<T>(this T tween, Action call) where T : Tween
    {
        tween.whenUpdated += call;
        return tween;
    }

    /// <summary>Adds a callback that runs on completion, but not when the tween is killed earlier.</summary>
    public static T WhenDone<T>(this T tween, Action call) where T : Tween
    {
        tween.whenDone += call;
        return tween;
    }
}
