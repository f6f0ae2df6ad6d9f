namespace Engine.Tweens;

/// <summary>Maps normalized time, 0 to 1, to progress, which may overshoot that range.</summary>
public static class Easing
{
    /// <summary>Odd, so that a flash ends where the tween ends.</summary>
    public const int FlashStrokes = 3;

    const float BackSwing = 1.70158f;

    /// <summary>An even number of strokes ends a flash at the start.</summary>
    public static float Evaluate(Ease ease, float t, int strokes = FlashStrokes) => ease switch
    {
        Ease.Unset or Ease.Linear => t,
        Ease.Flash => Flash(t, strokes),
        Ease.InFlash => Flash(t * t, strokes),
        Ease.OutFlash => Flash(t * (2 - t), strokes),
        Ease.InOutFlash => Flash(t * t * (3 - 2 * t), strokes),
        _ => t <= 0 ? 0 : t >= 1 ? 1 : Shape(ease, t),
    };

    /// <summary>Each family is defined by its In form; Out and InOut mirror it.</summary>
    static float Shape(Ease ease, float t)
    {
        var form = (ease - Ease.InSine) % 3;
        var start = ease - form;
        return form switch
        {
            0 => In(start, t),
            1 => 1 - In(start, 1 - t),
            _ => t < 0.5f ? In(start, 2 * t) / 2 : 1 - In(start, 2 - 2 * t) / 2,
        };
    }

    static float In(Ease start, float t) => start switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Ease.InElastic => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        Ease.InBack => t * t * ((BackSwing + 1) * t - BackSwing),
        _ => 1 - Bounce(1 - t),
    };

    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + 0.9375f,
        _ => 7.5625f * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + 0.984375f,
    };

    static float Flash(float t, int strokes)
    {
        var progress = t * strokes;
        var stroke = Math.Min((int)progress, strokes - 1);
        return stroke % 2 == 0 ? progress - stroke : 1 - (progress - stroke);
    }
}
