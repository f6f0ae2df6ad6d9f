using System.Numerics;

namespace Engine.Animation;

/// <summary>Composes 2D transform matrices from position, angle in degrees and scale, and decomposes them.</summary>
static class Placements
{
    internal static Matrix3x2 Of(Vector2 position, float angle, Vector2 scale)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new Matrix3x2(cos * scale.X, sin * scale.X, -sin * scale.Y, cos * scale.Y, position.X, position.Y);
    }

    /// <summary>Sets a transform's local position, angle and scale from a matrix, keeping its z.</summary>
    internal static void Apply(this Transform transform, in Matrix3x2 placement)
    {
        var width = MathF.Sqrt(placement.M11 * placement.M11 + placement.M12 * placement.M12);
        var height = width == 0 ? 0 : placement.GetDeterminant() / width;
        transform.LocalPosition = new Vector3(placement.Translation, transform.LocalPosition.Z);
        transform.LocalAngle = Rotations.AngleOf(new Vector2(placement.M11, placement.M12));
        transform.LocalScale = new Vector3(width, height, 1);
    }
}
