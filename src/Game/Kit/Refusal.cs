using Engine;
using Engine.Tweens;

namespace Quenlith.Kit;

/// <summary>Answers a touch on something that can't be used yet.</summary>
static class Refusal
{
    const string Sound = "SwapRefused";
    const float Seconds = 0.4f;

    /// <summary>Shakes it, with the sound of a refused swap. Small things need more degrees to be seen.</summary>
    internal static void ShakeHead(this Transform refused, float degrees = 5)
    {
        Tween.KillByTarget(refused, complete: true);
        refused.ShakeRotation(Seconds, degrees, shakesPerSecond: 15, randomness: 0).Unscaled();
        AudioManager.PlayIfNamed(Sound);
    }
}
