using Engine;
using Engine.Tweens;

namespace Quenlith.Kit;

/// <summary>Answers a touch on something that can't be used yet.</summary>
static class Refusal
{
    const string Sound = "SwapRefused";
    const float Degrees = 5;
    const float Seconds = 0.4f;

    /// <summary>Shakes it, with the sound of a refused swap.</summary>
    internal static void ShakeHead(this Transform refused)
    {
        Tween.KillByTarget(refused, complete: true);
        refused.ShakeRotation(Seconds, Degrees, shakesPerSecond: 15, randomness: 0).Unscaled();
        AudioManager.PlayIfNamed(Sound);
    }
}
