using System.Numerics;

namespace Stage.Bursts;

/// <summary>A point to touch, or two between which to swipe, and what the player means by it.</summary>
sealed record Aim(Vector2 From, Vector2 To, string Meaning)
{
    internal static Aim At(Vector2 point, string meaning) => new(point, point, meaning);
}
