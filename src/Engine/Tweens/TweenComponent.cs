using System.Numerics;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;

namespace Engine.Tweens;

/// <summary>
/// A replayable tween on an object, used to show and hide screens and popups. It is created paused. Changes of delay and duration
/// apply at once, others after <see cref="Remake"/>.
/// </summary>
public sealed class TweenComponent : Component
{
    public string id = "";
    public TweenKind kind;

    /// <summary>A component of the animated object; null for this component's own object.</summary>
    public Component? target;

    public Vector3 endVector;
    public float endNumber;
    public Color endColor = Color.White;
    public string endText = "";

    /// <summary>Plays from the end value, which is applied at once, to the object's original state.</summary>
    public bool isFrom;

    /// <summary>Whether the end value is added to the current one.</summary>
    public bool isRelative;

    public Ease ease;

    /// <summary>Takes precedence over the ease.</summary>
    public AnimationCurve? curve;

    public int loops = 1;
    public LoopKind loopKind;

    /// <summary>Whether it uses unscaled time, and so runs while the game is paused.</summary>
    public bool isUnscaled;

    public bool autoPlay;

    Tween? tween;

    /// <summary>Seconds; below 0 counts as 0.</summary>
    [field: Stored]
    public float Delay
    {
        get;
        set
        {
            field = value;
            if (tween is not null)
                tween.Delay = value;
        }
    }

    /// <summary>Seconds; below 0 counts as 0.</summary>
    [field: Stored]
    public float Duration
    {
        get;
        set
        {
            field = value;
            if (tween is ValueTween single)
                single.Duration = value;
        }
    } = 0.3f;

    /// <summary>The tween to play, rewind and complete; null before the object was first active, or when it was killed.</summary>
    public Tween? Tween => tween is { IsActive: true } ? tween : null;

    /// <summary>Recreates the tween with the current settings.</summary>
    public void Remake()
    {
        tween?.Kill();
        tween = Make()?.Kept().Delayed(Delay).Looped(loops, loopKind).Unscaled(isUnscaled).Ease(ease).Ease(curve);
        if (!autoPlay)
            tween?.Pause();
    }

    protected override void OnCreated() => Remake();

    protected override void OnDestroyed() => tween?.Kill();

    Tween? Make()
    {
        var animated = (target ?? this).Owner;
        return kind switch
        {
            TweenKind.Move => Set(animated.Transform.MoveTo(endVector, Duration)),
            TweenKind.LocalMove => Set(animated.Transform.LocalMoveTo(endVector, Duration)),
            TweenKind.AnchoredMove => Set(animated.Get<RectTransform>().AnchoredMoveTo(EndPoint, Duration)),
            TweenKind.Rotate => Set(animated.Transform.RotateTo(endNumber, Duration)),
            TweenKind.LocalRotate => Set(animated.Transform.LocalRotateTo(endNumber, Duration)),
            TweenKind.Scale => Set(animated.Transform.ScaleTo(endVector, Duration)),
            TweenKind.Size => Set(animated.Get<RectTransform>().SizeTo(EndPoint, Duration)),
            TweenKind.Color => Set(Get<Visual>(animated).ColorTo(endColor, Duration)),
            TweenKind.Fade when Find<CanvasGroup>(animated) is { } group => Set(group.FadeTo(endNumber, Duration)),
            TweenKind.Fade => Set(Get<Visual>(animated).FadeTo(endNumber, Duration)),
            TweenKind.Text => Get<ITypedText>(animated).TypeTo(endText, Duration),
            _ => null,
        };
    }

    Vector2 EndPoint => new(endVector.X, endVector.Y);

    /// <summary>The target itself if it has that type, otherwise the first such component on its object.</summary>
    T? Find<T>(SceneObject animated) where T : class => target as T ?? (target is Visual ? null : animated.Find<T>());

    T Get<T>(SceneObject animated) where T : class => target as T ?? animated.Get<T>();

    Tween<T> Set<T>(Tween<T> tween)
    {
        if (isRelative)
            tween.Relative();
        return isFrom ? tween.AsStart() : tween;
    }
}
