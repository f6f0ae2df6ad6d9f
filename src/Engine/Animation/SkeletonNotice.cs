using Engine.Formats;

namespace Engine.Animation;

/// <summary>A queued notification of a track: an event, or its completion if the event is null.</summary>
readonly record struct SkeletonNotice(Track Track, SkeletonEventRecord? Event)
{
    /// <summary>
    /// Whether it is dropped because its track was replaced. The completion of a non-looping animation is still reported, since
    /// callers wait for it.
    /// </summary>
    internal bool IsVoid => Track.isReplaced && (Track.Loops || Event is not null);
}
