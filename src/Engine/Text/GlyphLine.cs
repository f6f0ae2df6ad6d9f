using System.Numerics;

namespace Engine.Text;

/// <summary>A straight piece of a character's contour.</summary>
readonly record struct GlyphLine(Vector2 From, Vector2 To)
{
    public Vector2 At(float t) => Vector2.Lerp(From, To, t);

    public float SquaredDistance(Vector2 point)
    {
        var along = To - From;
        var t = Math.Clamp(Vector2.Dot(point - From, along) / along.LengthSquared(), 0, 1);
        return Vector2.DistanceSquared(point, From + t * along);
    }

    public bool Crosses(float y) => From.Y <= y != To.Y <= y;

    /// <summary>The x at which it crosses a given y.</summary>
    public float XAt(float y) => From.X + (y - From.Y) / (To.Y - From.Y) * (To.X - From.X);
}
