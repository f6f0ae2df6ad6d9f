/*
 * Applies a record at once through SetPose, or as motion through Move, which runs the record's
 * tweens in one sequence tied to the transform. Subclasses override the TryGet methods for the
 * tweens they support and SetAction for animations. Each new sequence first kills the tweens on
 * the same transform, so a new move replaces the one before it.
 */
using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Turns a state's record of an object into a pose, or into a sequence of tweens.</summary>
public class StoryObjectController<T>(Transform transform) where T : StateObjectData
{
    protected readonly Transform transform = transform;

    public virtual bool IsLeftOriented { get; set; }

    public virtual void SetPose(T data)
    {
        transform.LocalPosition = data.position;
        transform.LocalAngle = data.rotation;
        transform.LocalScale = data.scale;
        IsLeftOriented = data.leftOriented;
    }

    /// <summary>Loops an animation, for the kinds that have any.</summary>
    public virtual void SetAction(string? action) { }

    public virtual void Move(T data, Action? callback)
    {
        SetAction(data.movingAnimation);
        FlipOnMove(data);
        // After the tweens, the record's own direction replaces the one that FlipOnMove chose for
        // the way, and the resting animation starts before the caller hears of the end.
        CreateTweenSequence(data).Call(() =>
        {
            IsLeftOriented = data.leftOriented;
            SetAction(data.afterMovingAnimation);
            callback?.Invoke();
        });
    }

    /// <summary>Seconds of one pass through the record's tweens.</summary>
    public virtual float CalculateTweenTime(T data)
    {
        var total = 0f;
        var previousSpan = 0f;
        foreach (var tween in data.TweenSequenceInfo.TweenList)
        {
            // A loop count below 1 counts as one pass, which keeps the time finite. A delay of
            // 0.5, a duration of 1, no interval and 2 loops give 3 seconds.
            var span = (tween.delay + tween.duration + tween.interval) * Math.Max(tween.loops, 1);
            // A joined tween runs beside the one before it and adds only its excess: 2 seconds and
            // a joined 3 make 2 + 1 = 3, while a joined 1 adds nothing.
            total += tween.order == TweenOrder.Join ? Math.Max(span - previousSpan, 0) : span;
            previousSpan = span;
        }

        return total;
    }

    /// <summary>Mirrors the object while it moves to the right, since figures are drawn looking left.</summary>
    public virtual void FlipOnMove(T data)
    {
        // From X 1 to X 3 this gives true, and to X 1 or less false. Without the flag the present
        // direction stays during the move.
        if (data.moveWithFlip)
            IsLeftOriented = transform.Position.X < data.position.X;
    }

    public Sequence CreateTweenSequence(T data)
    {
        var sequence = StartSequence();
        foreach (var info in data.TweenSequenceInfo.TweenList)
            InvokeOrderAction(info, sequence, CreateTween(data, info));
        SetSequenceParameters(data.TweenSequenceInfo, sequence);
        return sequence;
    }

    /// <summary>
    /// Null tells that this kind of object has no such tween.
    /// </summary>
    protected virtual Tween? TryGetColorTweener(T data, TweenInfo tweenInfo) => null;

    protected virtual Tween? TryGetFadeTweener(T data, TweenInfo tweenInfo) => null;

    protected virtual Tween? TryGetTextTweener(T data, TweenInfo tweenInfo) => null;

    /// <summary>Kills the previous motion, which may loop endlessly, and starts a new sequence.</summary>
    protected Sequence StartSequence()
    {
        Tween.KillByTarget(transform);
        // The target lets the next StartSequence find and kill this sequence, and the story's id
        // lets KillAll do so.
        return StoryTweens.NewSequence().WithTarget(transform);
    }

    Tween? CreateTween(T data, TweenInfo info) => info.type switch
    {
        TweenType.Move => transform.LocalMoveTo(data.position, info.duration),
        TweenType.Rotate => transform.LocalRotateTo(data.rotation, info.duration),
        TweenType.Scale => transform.ScaleTo(data.scale, info.duration),
        TweenType.Color => TryGetColorTweener(data, info),
        TweenType.Fade => TryGetFadeTweener(data, info),
        TweenType.Text => TryGetTextTweener(data, info),
        _ => null,
    };

    static void InvokeOrderAction(TweenInfo tweenInfo, Sequence sequence, Tween? tween)
    {
        tween?.Delayed(tweenInfo.delay).Looped(tweenInfo.loops, tweenInfo.loopType).Ease(tweenInfo.curveType);
        if (tweenInfo.order == TweenOrder.Join)
            sequence.Join(tween);
        else
            sequence.Append(tween);
    }

    /// <summary>
    /// The interval of the whole list serves as a delay of the sequence; CalculateTweenTime counts
    /// neither it nor these loops.
    /// </summary>
    static void SetSequenceParameters(TweenSequenceInfo tweenInfo, Sequence sequence) =>
        sequence.Delayed(tweenInfo.interval).Looped(tweenInfo.loops, tweenInfo.loopType);
}
