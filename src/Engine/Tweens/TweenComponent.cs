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

    /// <summary>A component of the object that is changed; null for its own object.</summary>
    public Component? target;

    public Vector3 endVector;
    public float endNumber;
    public Color endColor = Color.White;
    public string endText = "";

    /// <summary>Plays from the end value, which is applied at once, to the object's original state.</summary>
    public bool isFrom;

    /// <summary>The end value is added to the present one.</summary>
    public bool isRelative;

    public Ease ease;

    /// <summary>Takes precedence over the ease.</summary>
    public AnimationCurve? curve;

    public int loops = 1;
    public LoopKind loopKind;

    /// <summary>Goes on while the game is paused.</summary>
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

    /// <summary>Makes the tween anew with the present settings.</summary>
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
        var place = (target ?? this).Owner;
        return kind switch
        {
            TweenKind.Move => Set(place.Transform.MoveTo(endVector, Duration)),
            TweenKind.LocalMove => Set(place.Transform.LocalMoveTo(endVector, Duration)),
            TweenKind.AnchoredMove => Set(place.Get<RectTransform>().AnchoredMoveTo(EndPoint, Duration)),
            TweenKind.Rotate => Set(place.Transform.RotateTo(endNumber, Duration)),
            TweenKind.LocalRotate => Set(place.Transform.LocalRotateTo(endNumber, Duration)),
            TweenKind.Scale => Set(place.Transform.ScaleTo(endVector, Duration)),
            TweenKind.Size => Set(place.Get<RectTransform>().SizeTo(EndPoint, Duration)),
            TweenKind.Color => Set(Get<Visual>(place).ColorTo(endColor, Duration)),
            TweenKind.Fade when Find<CanvasGroup>(place) is { } group => Set(group.FadeTo(endNumber, Duration)),
            TweenKind.Fade => Set(Get<Visual>(place).FadeTo(endNumber, Duration)),
            TweenKind.Text => Get<ITypedText>(place).TypeTo(endText, Duration),
            _ => null,
        };
    }

    Vector2 EndPoint => new(endVector.X, endVector.Y);

    /// <summary>The target itself if it is of that kind, else the first beside it.</summary>
    T? Find<T>(SceneObject place) where T : class => target as T ?? (target is Visual ? null : place.Find<T>());

    T Get<T>(SceneObject place) where T : class => target as T ?? place.Get<T>();

    Tween<T> Set<T>(Tween<T> tween)
    {
        if (isRelative)
            tween.Relative();
        return isFrom ? tween.AsStart() : tween;
    }
}
