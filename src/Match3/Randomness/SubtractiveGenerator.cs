namespace Modules.Match3;

/// <summary>
/// A lagged subtractive generator after Knuth. Boards are built from its numbers, so a seed must give the same ones forever:
/// the steps are written out here instead of left to a library, and every overflow wraps.
/// </summary>
public sealed class SubtractiveGenerator
{
    const int Modulus = int.MaxValue;
    const int SeedingConstant = 161803398;

    readonly int[] state = new int[56];
    int first;
    int second = 21;

    public SubtractiveGenerator(int seed)
    {
        unchecked
        {
            var last = SeedingConstant - (seed == int.MinValue ? Modulus : Math.Abs(seed));
            var next = 1;
            state[55] = last;
            for (var i = 1; i < 55; i++)
            {
                var place = 21 * i % 55;
                state[place] = next;
                next = last - next;
                if (next < 0)
                    next += Modulus;
                last = state[place];
            }

            for (var round = 0; round < 4; round++)
                for (var i = 1; i < 56; i++)
                {
                    state[i] -= state[1 + (i + 30) % 55];
                    if (state[i] < 0)
                        state[i] += Modulus;
                }
        }
    }

    /// <summary>A number from 0 to 2147483646.</summary>
    public int Next()
    {
        first = first == 55 ? 1 : first + 1;
        second = second == 55 ? 1 : second + 1;

        var value = unchecked(state[first] - state[second]);
        if (value == Modulus)
            value--;
        else if (value < 0)
            value += Modulus;
        return state[first] = value;
    }

    /// <summary>A number in [0, 1).</summary>
    public double NextDouble() => Next() * (1.0 / Modulus);

    /// <summary>A number in [0, max).</summary>
    public int Next(int max)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(max);
        return (int)(NextDouble() * max);
    }

    /// <summary>A number in [min, max), or min when they are equal.</summary>
    public int Next(int min, int max)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(min, max);
        var range = (long)max - min;
        return range <= int.MaxValue
            ? (int)(NextDouble() * range) + min
            : (int)((long)(NextWideDouble() * range) + min);
    }

    /// <summary>A higher-resolution sample, for ranges wider than one sample can cover.</summary>
    double NextWideDouble()
    {
        var value = Next();
        if (Next() % 2 == 0)
            value = -value;
        return (value + (Modulus - 1.0)) / (2.0 * Modulus - 1);
    }
}
