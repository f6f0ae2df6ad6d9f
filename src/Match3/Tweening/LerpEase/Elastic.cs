using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing like a spring, with the usual swing or with amplitude a and period p. Not used by the game.</summary>
public abstract class Elastic : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InElastic, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutElastic, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutElastic, t, b, c, d);

    public static float EaseIn(float t, float b, float c, float d, float a, float p)
    {
        if (t <= 0 || t >= d)
            return t <= 0 ? b : b + c;

        var amplitude = MathF.CopySign(Math.Max(a, Math.Abs(c)), c);
        var phase = amplitude == 0 ? 0 : MathF.Asin(c / amplitude);
        return b - amplitude * MathF.Pow(2, 10 * (t / d - 1)) * MathF.Sin((t - d) * TwoPi / p - phase);
    }

    public static float EaseOut(float t, float b, float c, float d, float a, float p) => EaseIn(d - t, b + c, -c, d, a, p);

    public static float EaseInOut(float t, float b, float c, float d, float a, float p) => t < d / 2
        ? EaseIn(2 * t, b, c / 2, d, a / 2, p)
        : EaseOut(2 * t - d, b + c / 2, c / 2, d, a / 2, p);
}
