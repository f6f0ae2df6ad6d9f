using Engine.Formats;

namespace Engine.Animation;

/// <summary>Something that a track has come to: an event, or its end if there is none.</summary>
readonly record struct SkeletonNotice(Track Track, SkeletonEventRecord? Event)
{
    /// <summary>
    /// What a replaced loop would have come to later no longer counts. A single playing that was through is told all the same:
    /// others wait for it.
    /// </summary>
    internal bool IsVoid => Track.isReplaced && (Track.Loops || Event is not null);
}
