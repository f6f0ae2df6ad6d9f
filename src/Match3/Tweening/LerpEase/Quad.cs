using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Easing by the square of the time.</summary>
public abstract class Quad : EaseBase
{
    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.InQuad, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.OutQuad, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.InOutQuad, t, b, c, d);
}
