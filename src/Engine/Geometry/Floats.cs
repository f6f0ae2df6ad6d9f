using System.Numerics;

namespace Engine;

/// <summary>Approximate comparisons of floats and vectors.</summary>
public static class Floats
{
    const float SmallestStep = float.Epsilon * 8;
    const float NearlyEqualSquaredDistance = 9.9999994E-11f;

    /// <summary>Whether two values differ by less than a millionth of the larger one.</summary>
    public static bool AreNearlyEqual(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), SmallestStep);

    /// <summary>Whether two points are less than a hundred-thousandth of a unit apart.</summary>
    public static bool AreNearlyEqual(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < NearlyEqualSquaredDistance;
}
