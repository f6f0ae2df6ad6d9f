using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing along a sine wave. Not used by the game.</summary>
public abstract class Sine : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InSine, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutSine, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutSine, t, b, c, d);
}
