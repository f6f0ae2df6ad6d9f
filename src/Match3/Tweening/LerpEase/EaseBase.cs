using Engine.Tweens;

namespace Modules.Match3.LerpEase;

/// <summary>Base of the easing equations for code that interpolates by hand. All of them fit <see cref="EaseDelegate"/>.</summary>
public abstract class EaseBase
{
    public const float TwoPi = MathF.Tau;
    public const float HalfPi = MathF.PI / 2;

    protected static float Evaluate(Ease ease, float t, float b, float c, float d) => Easing.Evaluate(ease, t / d) * c + b;
}
