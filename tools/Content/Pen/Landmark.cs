using System.Numerics;

namespace Content.Pen;

/// <summary>A point that a curve passes through, smoothly unless it is a corner.</summary>
readonly record struct Landmark(Vector2 Point, bool IsCorner = false)
{
    public static implicit operator Landmark(Vector2 point) => new(point);

    public static Landmark Corner(Vector2 point) => new(point, true);
}
