using System.Numerics;

namespace Screenplay;

/// <summary>What a camera direction asks for; whatever it leaves open follows from the framing.</summary>
sealed record Shot
{
    internal Framing Framing { get; init; }

    /// <summary>Null for whoever speaks.</summary>
    internal string? Subject { get; init; }

    internal Vector2? Center { get; init; }

    internal float? Zoom { get; init; }

    internal float? Blur { get; init; }

    internal float FieldOfView { get; init; } = Lens.UsualView;
}
