using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>Shakes a transform, one shake at a time, and puts it back at its resting position.</summary>
public sealed class Shaker(Transform transform)
{
    Tween? shakeTweener;
    Vector3 initialPosition;

    /// <summary>Takes the current world position as the resting position.</summary>
    public void SavePosition() => initialPosition = transform.Position;

    public void Start(ShakeSettings settings)
    {
        Stop();
        shakeTweener = transform.ShakePosition(settings.duration, settings.maxAmplitude, settings.shakesPerSecond, settings.randomness,
            settings.isFadeOut);
    }

    public void Stop()
    {
        if (shakeTweener is not { IsActive: true })
            return;

        shakeTweener.Kill();
        transform.Position = initialPosition;
    }
}
