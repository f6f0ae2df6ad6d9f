using Engine;

namespace Modules.Match3;

/// <summary>Shakes the object in place, as the targets of a colour ball do.</summary>
public sealed class ShakeModule : ObjectModule
{
    [Shared] public ShakeSettings shakeSettings = new();

    Shaker Shaker => field ??= new Shaker(Transform);

    /// <summary>Saves the world position to which a stopped shake returns.</summary>
    public void SavePosition() => Shaker.SavePosition();

    public void StartShake()
    {
        StopShake();
        SavePosition();
        Shaker.Start(shakeSettings);
    }

    public void StopShake() => Shaker.Stop();

    protected override void OnCreated() => SavePosition();

    protected override void OnDestroyed() => StopShake();
}
