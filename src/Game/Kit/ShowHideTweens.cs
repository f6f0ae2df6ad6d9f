using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Quenlith.Kit;

/// <summary>The standard show and hide animations of a control's parts. They use unscaled time, since a popup may pause the game.</summary>
public static class ShowHideTweens
{
    /// <summary>The duration of a show, in seconds.</summary>
    const float ShowSeconds = 0.35f;
    const float HideSeconds = 0.2f;

    /// <summary>Scales and fades in with an overshoot; shrinks and fades out.</summary>
    public static T Popping<T>(this T part, UiControl control, float delay = 0) where T : Component
    {
        control.Shows(part, TweenKind.Scale, ShowSeconds, Ease.OutBack, delay, tween => tween.endVector = new Vector3(0.6f, 0.6f, 1));
        control.Hides(part, TweenKind.Scale, HideSeconds, Ease.InBack, tween => tween.endVector = new Vector3(0.8f, 0.8f, 1));
        return part.Fading(control, delay);
    }

    /// <summary>Fades in and out.</summary>
    public static T Fading<T>(this T part, UiControl control, float delay = 0) where T : Component
    {
        part.Owner.GetOrAdd<CanvasGroup>();
        control.Shows(part, TweenKind.Fade, ShowSeconds / 2, Ease.Linear, delay, tween => tween.endNumber = 0);
        control.Hides(part, TweenKind.Fade, HideSeconds, Ease.InQuad, tween => tween.endNumber = 0);
        return part;
    }

    /// <summary>Appears immediately and fades out, for parts that cover something else.</summary>
    public static T FadingOut<T>(this T part, UiControl control, float duration) where T : Component
    {
        part.Owner.GetOrAdd<CanvasGroup>();
        control.Hides(part, TweenKind.Fade, duration, Ease.InOutSine, tween => tween.endNumber = 0);
        return part;
    }

    /// <summary>Slides in from an offset, and back out to it.</summary>
    public static T Sliding<T>(this T part, UiControl control, float x, float y, float delay = 0) where T : Component
    {
        var away = new Vector3(part.Get<RectTransform>().AnchoredPosition + new Vector2(x, y), 0);
        control.Shows(part, TweenKind.AnchoredMove, ShowSeconds, Ease.OutBack, delay, tween => tween.endVector = away);
        control.Hides(part, TweenKind.AnchoredMove, HideSeconds, Ease.InQuad, tween => tween.endVector = away);
        return part;
    }

    /// <summary>Adds a show tween from a given state to the one in which the part was built.</summary>
    static void Shows(this UiControl control, Component part, TweenKind kind, float duration, Ease ease, float delay, Action<TweenComponent> set) =>
        control.AddShowTweens([Make(part, kind, duration, ease, tween =>
        {
            tween.isFrom = true;
            tween.Delay = delay;
            set(tween);
        })]);

    static void Hides(this UiControl control, Component part, TweenKind kind, float duration, Ease ease, Action<TweenComponent> set) =>
        control.AddHideTweens([Make(part, kind, duration, ease, set)]);

    static UiControl.TweenData Make(Component part, TweenKind kind, float duration, Ease ease, Action<TweenComponent> set)
    {
        var tween = part.Add<TweenComponent>();
        tween.kind = kind;
        tween.Duration = duration;
        tween.ease = ease;
        tween.isUnscaled = true;
        set(tween);
        return new UiControl.TweenData { tween = tween };
    }
}
