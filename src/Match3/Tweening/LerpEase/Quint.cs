using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing by the fifth power of the time. Not used by the game.</summary>
public abstract class Quint : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InQuint, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutQuint, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutQuint, t, b, c, d);
}
