/*
 * Divides by a, which must not be 0, then takes a trigonometric route for three distinct real
 * roots and one with cube roots otherwise; QuadraticFunction builds on the first root returned.
 */
namespace Modules.Geometry;

/// <summary>Solves a·x³ + b·x² + c·x + d = 0.</summary>
public static class CubicFunction
{
    const float ThirdOfTurn = MathF.Tau / 3;

    /// <summary>The real roots: three, or one and perhaps the double root after it.</summary>
    public static List<float> Solutions(float a, float b, float c, float d)
    {
        b /= a;
        c /= a;
        d /= a;
        var q = (b * b - 3 * c) / 9;
        var r = (27 * d + (2 * b * b * b - 9 * b * c)) / 54;
        var shift = b / 3;

        if (r * r < q * q * q)
        {
            var angle = MathF.Acos(r / MathF.Sqrt(q * q * q)) / 3;
            var size = -2 * MathF.Sqrt(q);
            // The smallest root comes first: x³ - x = 0 gives the angle π/6 and about -1, 1, 0.
            return
            [
                size * MathF.Cos(angle) - shift,
                size * MathF.Cos(angle + ThirdOfTurn) - shift,
                size * MathF.Cos(angle - ThirdOfTurn) - shift,
            ];
        }

        var s = (r < 0 ? -1 : 1) * MathF.Pow(MathF.Abs(r) + MathF.Sqrt(r * r - q * q * q), 1 / 3f);
        // At a triple root s and q are both 0, and 0 / 0 would give not-a-number.
        var t = s == 0 ? 0 : q / -s;
        return s < 0 && t == -s ? [t - s - shift, s - shift] : [t - s - shift];
    }
}
