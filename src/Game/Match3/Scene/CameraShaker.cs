using System.Numerics;
using Engine;
using Engine.Tweens;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Shakes the board's camera, one shake at a time, and puts it back at its resting position.</summary>
public class CameraShaker : Component
{
    Tween? shakeTweener;
    Vector3 initialPosition;

    /// <summary>Takes the present position as the resting position.</summary>
    public void SaveCameraPosition() => initialPosition = Transform.Position;

    public void StartShake(ShakeSettings settings)
    {
        StopShake();
        shakeTweener = Transform.ShakePosition(settings.duration, settings.maxAmplitude, settings.shakesPerSecond, settings.randomness,
            settings.isFadeOut);
    }

    public void StopShake()
    {
        if (shakeTweener is not { IsActive: true })
            return;

        shakeTweener.Kill();
        Transform.Position = initialPosition;
    }

    protected override void OnCreated() => SaveCameraPosition();

    protected override void OnDestroyed() => StopShake();
}
