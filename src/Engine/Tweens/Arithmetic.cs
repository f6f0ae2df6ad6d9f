/*
 * Picks the interpolation function for T once, when Add is initialised, and throws there if T has
 * none.
 */
using System.Numerics;

namespace Engine.Tweens;

/// <summary>The arithmetic that a tween needs to interpolate values of a type.</summary>
static class Arithmetic<T>
{
    /// <summary>Computes a + b * factor.</summary>
    internal static readonly Func<T, T, float, T> Add = (Func<T, T, float, T>)Choose();

    /// <summary>
    /// The type patterns test a default value; a reference type's is null, which matches none and
    /// so throws. Whole numbers round halves to even: 10 + 5 * 0.5 gives 12.
    /// </summary>
    static Delegate Choose() => default(T) switch
    {
        float => (float a, float b, float factor) => a + b * factor,
        int => (int a, int b, float factor) => a + (int)MathF.Round(b * factor),
        Vector2 => (Vector2 a, Vector2 b, float factor) => a + b * factor,
        Vector3 => (Vector3 a, Vector3 b, float factor) => a + b * factor,
        Vector4 => (Vector4 a, Vector4 b, float factor) => a + b * factor,
        Color => (Color a, Color b, float factor) => a + b * factor,
        _ => throw new NotSupportedException($"Cannot tween a {typeof(T).Name}: the type cannot be interpolated."),
    };
}
