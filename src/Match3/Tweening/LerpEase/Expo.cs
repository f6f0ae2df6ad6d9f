using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Exponential easing. Not used by the game.</summary>
public abstract class Expo : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InExpo, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutExpo, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutExpo, t, b, c, d);
}
