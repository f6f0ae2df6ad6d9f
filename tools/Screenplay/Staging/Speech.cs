using System.Numerics;
using Modules.Story;

namespace Screenplay;

/// <summary>One line as it is written; whatever it leaves open follows from the stage.</summary>
/// <param name="Speaker">Empty for the narrator.</param>
sealed record Speech(string Speaker, string Text)
{
    internal ReplicaType Kind { get; set; }

    internal string? StateName { get; init; }

    internal string? Mood { get; set; }

    internal string? Gesture { get; set; }

    internal BubbleAppearType? Appearance { get; set; }

    internal BubbleTailAnchorType? Tail { get; set; }

    internal Vector2? Position { get; set; }

    /// <summary>How long the bubble stays if it goes by itself.</summary>
    internal float? Seconds { get; set; }

    internal bool WaitsForTap { get; set; }

    internal bool IsAloud => Kind is ReplicaType.Direct or ReplicaType.Unique;
}
