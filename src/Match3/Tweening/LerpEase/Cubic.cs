using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing by the cube of the time.</summary>
public abstract class Cubic : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InCubic, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d)
    {
        var u = t / d - 1;
        return (u * (u * u) + 1) * c + b;
    }

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutCubic, t, b, c, d);
}
