using Engine;
using Engine.Sound;

namespace Quenlith.Match3;

/// <summary>Throttles a clip that many objects request at once, so that nine pieces landing together are not nine times as loud.</summary>
sealed class RepeatedSounds
{
    /// <summary>Seconds for which a clip is not played again.</summary>
    const double ShortestGap = 0.06;

    readonly Dictionary<SoundClip, double> lastPlayed = [];

    /// <summary>Whether the clip is to be played now; if so, it counts as played.</summary>
    internal bool Admit(SoundClip clip)
    {
        if (lastPlayed.TryGetValue(clip, out var last) && Time.Now - last < ShortestGap)
            return false;

        lastPlayed[clip] = Time.Now;
        return true;
    }
}
