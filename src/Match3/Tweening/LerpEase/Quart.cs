using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing by the fourth power of the time. Not used by the game.</summary>
public abstract class Quart : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InQuart, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutQuart, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutQuart, t, b, c, d);
}
