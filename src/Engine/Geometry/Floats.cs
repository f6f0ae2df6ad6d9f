using System.Numerics;

namespace Engine;

/// <summary>Comparisons of floats where a rule says "nearly".</summary>
public static class Floats
{
    const float SmallestStep = float.Epsilon * 8;

    /// <summary>Whether two values differ by less than a millionth of the larger one.</summary>
    public static bool AreNearlyEqual(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), SmallestStep);

    /// <summary>Two points are less than a hundred-thousandth of a unit apart.</summary>
    public static bool AreNearlyEqual(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;
}
