using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>What the directions since the last state ask of the next one alone.</summary>
sealed class Cues
{
    /// <summary>The directions as written; a state without a line is named after them.</summary>
    internal List<string> Directions { get; } = [];

    internal Dictionary<string, Walk> Walks { get; } = [];

    internal Dictionary<string, StoryObjectAnimationSetData> Plays { get; } = [];

    internal Dictionary<string, PropMotion> Motions { get; } = [];

    /// <summary>What the heroine plays at each star of the wardrobe that follows.</summary>
    internal List<string>? Reactions { get; set; }

    /// <summary>Somebody or something starts to move from where no state has put it yet.</summary>
    internal bool NeedsSetUp { get; set; }

    internal float? CameraSeconds { get; set; }

    internal Ease? CameraEase { get; set; }

    internal TransitionPairSettings? Transition { get; set; }

    internal StateSkipSettings? Skip { get; set; }

    internal string? Recap { get; set; }

    internal float? Progress { get; set; }

    internal bool HasMotion => Walks.Count > 0 || Motions.Count > 0;

    /// <summary>Something would be lost if no state followed.</summary>
    internal bool NeedsState => HasMotion || Plays.Count > 0 || CameraSeconds > 0 || Recap is not null || Transition is not null;
}
