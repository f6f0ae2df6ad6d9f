using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>No easing, in every form.</summary>
public abstract class Linear : EaseBase
{
    public static float EaseNone(float t, float b, float c, float d) => Evaluate(Ease.Linear, t, b, c, d);

    public static float EaseIn(float t, float b, float c, float d) => Evaluate(Ease.Linear, t, b, c, d);

    public static float EaseOut(float t, float b, float c, float d) => Evaluate(Ease.Linear, t, b, c, d);

    public static float EaseInOut(float t, float b, float c, float d) => Evaluate(Ease.Linear, t, b, c, d);
}
