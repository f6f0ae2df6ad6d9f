using Engine;
using System.Numerics;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>Lets the object tremble in its place, as the targets of a colour ball do.</summary>
public sealed class ShakeModule : ObjectModule
{
    [Shared] public ShakeSettings shakeSettings = new();

    Tween? shakeTweener;
    Vector3 initialPosition;

    /// <summary>Notes the world position to which a stopped shake returns.</summary>
    public void SavePosition() => initialPosition = Transform.Position;

    public void StartShake()
    {
        StopShake();
        SavePosition();
        shakeTweener = Transform.ShakePosition(
            shakeSettings.duration, shakeSettings.maxAmplitude, shakeSettings.shakesPerSecond, shakeSettings.randomness, shakeSettings.isFadeOut);
    }

    public void StopShake()
    {
        if (shakeTweener is not { IsActive: true })
            return;

        shakeTweener.Kill();
        Transform.Position = initialPosition;
    }

    protected override void OnCreated() => SavePosition();

    protected override void OnDestroyed()
    {
        shakeTweener?.Rewind();
        shakeTweener?.Kill();
    }
}
