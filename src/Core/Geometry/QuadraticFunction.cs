namespace Modules.Geometry;

/// <summary>Solves x⁴ + b·x³ + c·x² + d·x + e = 0.</summary>
public static class QuadraticFunction
{
    /// <summary>Always four roots; those that aren't real are not-a-number. The first coefficient counts as 1.</summary>
    public static List<float> Solutions(float a, float b, float c, float d, float e)
    {
        var q = b * b * b * 0.125f - b * c * 0.5f + d;
        if (q == 0)
            return SolveInSquares(b, c, d, e);

        var y = CubicFunction.Solutions(1, -c, b * d - 4 * e, -(d * d + (b * b - 4 * c) * e))[0];
        var r = MathF.Sqrt(b * b / 4 - c + y);
        var h = b * b / 2 - c - y;
        var first = MathF.Sqrt(h - 2 * q / r);
        var second = MathF.Sqrt(h + 2 * q / r);
        return [(-b / 2 + r + first) / 2, (-b / 2 + r - first) / 2, (-b / 2 - r + second) / 2, (-b / 2 - r - second) / 2];
    }

    /// <summary>The roots when they are symmetric about -b/4: shifted there, the equation is biquadratic.</summary>
    static List<float> SolveInSquares(float b, float c, float d, float e)
    {
        var middle = -b / 4;
        var linear = c - 3 * b * b / 8;
        var constant = e + middle * (d + middle * (c + middle * (b + middle)));
        var s = MathF.Sqrt(linear * linear - 4 * constant);
        var u = MathF.Sqrt((s - linear) / 2);
        var v = MathF.Sqrt((-linear - s) / 2);
        return [middle + u, middle - u, middle + v, middle - v];
    }
}
