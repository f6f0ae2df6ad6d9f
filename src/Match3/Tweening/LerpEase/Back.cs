using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing that overshoots, by the usual tenth or by the amount s.</summary>
public abstract class Back : EaseBase
{
    const float InOutOvershootFactor = 1.525f;

    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InBack, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutBack, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutBack, t, b, c, d);

    public static float EaseIn(float t, float b, float c, float d, float s)
    {
        var u = t / d;
        return u * u * ((s + 1) * u - s) * c + b;
    }

    public static float EaseOut(float t, float b, float c, float d, float s) => EaseIn(d - t, b + c, -c, d, s);

    public static float EaseInOut(float t, float b, float c, float d, float s) => t < d / 2
        ? EaseIn(2 * t, b, c / 2, d, s * InOutOvershootFactor)
        : EaseOut(2 * t - d, b + c / 2, c / 2, d, s * InOutOvershootFactor);
}
