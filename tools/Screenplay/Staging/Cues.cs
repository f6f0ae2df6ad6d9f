using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>The directions since the last state that apply only to the next one.</summary>
sealed class Cues
{
    /// <summary>The last line of directions, or null. A silent state is named after it alone, since a new line can't split it.</summary>
    internal string? LastDirections { get; set; }

    internal Dictionary<string, Walk> Walks { get; } = [];

    internal Dictionary<string, StoryObjectAnimationSetData> Plays { get; } = [];

    internal Dictionary<string, PropMotion> Motions { get; } = [];

    /// <summary>Things that were hidden or placed anew, so that a motion from before, which may be endless, is over.</summary>
    internal HashSet<string> Stopped { get; } = [];

    internal WardrobeCues Wardrobe { get; } = new();

    /// <summary>Whether something starts to move from a position that no earlier state has shown.</summary>
    internal bool NeedsSetUp { get; set; }

    internal float? CameraSeconds { get; set; }

    internal Ease? CameraEase { get; set; }

    internal TransitionPairSettings? Transition { get; set; }

    internal StateSkipSettings? Skip { get; set; }

    internal string? Recap { get; set; }

    internal float? Progress { get; set; }

    internal bool HasMotion => Walks.Count > 0 || Motions.Count > 0;

    /// <summary>Whether these directions would be lost if no state followed.</summary>
    internal bool NeedsState => HasMotion || Plays.Count > 0 || CameraSeconds > 0 || Recap is not null || Transition is not null;
}
