using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing like a ball that bounces.</summary>
public abstract class Bounce : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InBounce, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutBounce, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutBounce, t, b, c, d);
}
