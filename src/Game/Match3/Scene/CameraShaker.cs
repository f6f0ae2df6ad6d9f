using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Shakes the board's camera, one shake at a time, and puts it back at its resting position.</summary>
public class CameraShaker : Component
{
    Shaker Shaker => field ??= new Shaker(Transform);

    /// <summary>Takes the current position as the resting position.</summary>
    public void SaveCameraPosition() => Shaker.SavePosition();

    public void StartShake(ShakeSettings settings) => Shaker.Start(settings);

    public void StopShake() => Shaker.Stop();

    protected override void OnCreated() => SaveCameraPosition();

    protected override void OnDestroyed() => StopShake();
}
