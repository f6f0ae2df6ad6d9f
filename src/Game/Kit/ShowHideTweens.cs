using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Quenlith.Kit;

/// <summary>
/// How parts come and go with a control. All of it goes on while the game is paused: a popup may be what paused it.
/// </summary>
public static class ShowHideTweens
{
    /// <summary>Seconds for one thing to appear.</summary>
    const float In = 0.35f;
    const float Out = 0.2f;

    /// <summary>Swells up over its size and settles; shrinks away.</summary>
    public static T Popping<T>(this T part, UiControl control, float delay = 0) where T : Component
    {
        control.Shows(part, TweenKind.Scale, In, Ease.OutBack, delay, tween => tween.endVector = new Vector3(0.6f, 0.6f, 1));
        control.Hides(part, TweenKind.Scale, Out, Ease.InBack, tween => tween.endVector = new Vector3(0.8f, 0.8f, 1));
        return part.Fading(control, delay);
    }

    /// <summary>Appears and disappears as a whole.</summary>
    public static T Fading<T>(this T part, UiControl control, float delay = 0) where T : Component
    {
        part.Owner.GetOrAdd<CanvasGroup>();
        control.Shows(part, TweenKind.Fade, In / 2, Ease.Linear, delay, tween => tween.endNumber = 0);
        control.Hides(part, TweenKind.Fade, Out, Ease.InQuad, tween => tween.endNumber = 0);
        return part;
    }

    /// <summary>Is there at once and disappears slowly: what covers something else.</summary>
    public static T FadingOut<T>(this T part, UiControl control, float duration) where T : Component
    {
        part.Owner.GetOrAdd<CanvasGroup>();
        control.Hides(part, TweenKind.Fade, duration, Ease.InOutSine, tween => tween.endNumber = 0);
        return part;
    }

    /// <summary>Comes from a distance, over the edge of the screen, and goes back there.</summary>
    public static T Sliding<T>(this T part, UiControl control, float x, float y, float delay = 0) where T : Component
    {
        var away = new Vector3(part.Get<RectTransform>().AnchoredPosition + new Vector2(x, y), 0);
        control.Shows(part, TweenKind.AnchoredMove, In, Ease.OutBack, delay, tween => tween.endVector = away);
        control.Hides(part, TweenKind.AnchoredMove, Out, Ease.InQuad, tween => tween.endVector = away);
        return part;
    }

    /// <summary>Adds a tween that leads from a state to the one in which the part was built.</summary>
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
