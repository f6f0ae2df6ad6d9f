using System.Numerics;

namespace Engine.Tweens;

/// <summary>Shakes and punches: motions that end where they began.</summary>
public static class ShakeTweens
{
    static readonly Static<int> shakes = new(() => 0);

    /// <summary>
    /// Shakes the position. The strength is the amplitude on each axis; randomness is how far, in degrees, each stroke may deviate from
    /// going straight back.
    /// </summary>
    public static OscillationTween ShakePosition(this Transform transform, float duration, Vector3 strength, float shakesPerSecond = 10,
        float randomness = 90, bool fades = true) =>
        new(() => transform.LocalPosition, value => transform.LocalPosition = value,
            Shake(duration, strength, shakesPerSecond, randomness, fades), duration)
        { Target = transform };

    /// <summary>Shakes the angle with an amplitude in degrees.</summary>
    public static OscillationTween ShakeRotation(this Transform transform, float duration, float strength, float shakesPerSecond = 10,
        float randomness = 90, bool fades = true) =>
        new(() => new Vector3(transform.LocalAngle, 0, 0), value => transform.LocalAngle = value.X,
            Shake(duration, new Vector3(strength, 0, 0), shakesPerSecond, randomness, fades), duration)
        { Target = transform };

    /// <summary>Punches the scale with a decaying oscillation. Elasticity is how far it swings below the original scale.</summary>
    public static OscillationTween PunchScale(this Transform transform, Vector3 amount, float duration, int swings = 3,
        float elasticity = 1) =>
        new(() => transform.LocalScale, value => transform.LocalScale = value, Punch(amount, swings, elasticity), duration)
        { Target = transform };

    static Func<float, Vector3> Punch(Vector3 amount, int swings, float elasticity) => progress =>
    {
        var wave = MathF.Sin(progress * swings * MathF.Tau) * (1 - progress);
        return amount * (wave < 0 ? wave * elasticity : wave);
    };

    /// <summary>Interpolates between random turning points on alternating sides of the origin.</summary>
    static Func<float, Vector3> Shake(float duration, Vector3 strength, float perSecond, float randomness, bool fades)
    {
        var seed = ++shakes.Value;
        var strokes = Math.Max(2, (int)MathF.Round(duration * perSecond));

        return progress =>
        {
            var position = progress * strokes;
            var stroke = Math.Clamp((int)position, 0, strokes - 1);
            var t = Easing.Evaluate(Ease.InOutSine, position - stroke);
            return Vector3.Lerp(TurningPoint(stroke), TurningPoint(stroke + 1), t);
        };

        Vector3 TurningPoint(int index)
        {
            if (index == 0 || index == strokes)
                return Vector3.Zero;

            var angle = Noise.At(seed, 0) * 360 + index * 180 + (Noise.At(seed, index) * 2 - 1) * randomness;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            return strength * new Vector3(cos, sin, cos) * (fades ? 1 - index / (float)strokes : 1);
        }
    }
}
