using System.Numerics;

namespace Modules.Match3;

/// <summary>Rasterises circles.</summary>
static class DiscreteCircle
{
    /// <summary>The grid points of a circle around the origin, four mirrored ones at a time, from the poles to the sides.</summary>
    internal static IEnumerable<Vector2> Points(int radius)
    {
        var x = 0;
        var y = radius;
        var delta = 1 - 2 * radius;
        while (y >= 0)
        {
            yield return new Vector2(x, y);
            yield return new Vector2(x, -y);
            yield return new Vector2(-x, -y);
            yield return new Vector2(-x, y);

            var error = 2 * (delta + y) - 1;
            if (delta < 0 && error <= 0)
            {
                x++;
                delta += 2 * x + 1;
            }
            else if (delta > 0 && error > 0)
            {
                y--;
                delta -= 2 * y + 1;
            }
            else
            {
                delta += 2 * (x + 1 - y);
                x++;
                y--;
            }
        }
    }
}
