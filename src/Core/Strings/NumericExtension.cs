namespace Modules.Strings;

/// <summary>Clamping, truncating and parity tests.</summary>
public static class NumericExtension
{
    /// <summary>Clamps the value. The lower bound is tested first.</summary>
    public static T Clamp<T>(this T value, T min, T max) where T : IComparable<T>
    {
        if (value.CompareTo(min) < 0)
            return min;
        return value.CompareTo(max) > 0 ? max : value;
    }

    /// <summary>Truncates to a number of decimal places: 2.789 becomes 2.78.</summary>
    public static float Cut(this float value, int tail)
    {
        var power = MathF.Pow(10, tail);
        return MathF.Truncate(value * power) / power;
    }

    public static bool IsEven(this int value) => (value & 1) == 0;

    public static bool IsOdd(this int value) => (value & 1) == 1;
}
