using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing along a quarter circle. Not used by the game.</summary>
public abstract class Circ : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InCirc, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutCirc, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutCirc, t, b, c, d);
}
