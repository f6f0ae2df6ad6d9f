using Engine;

namespace Modules.Colors;

/// <summary>Replaces single components of a colour, and computes its hue, saturation and brightness.</summary>
public static class ColorExtension
{
    public static Color RandomColor => new(Chance.Value, Chance.Value, Chance.Value);

    /// <summary>A colour of the given components; the receiver is ignored.</summary>
    public static Color Set(this Color color, float r, float g, float b, float a) => new(r, g, b, a);

    public static Color SetR(this Color color, float r) => color with { r = r };

    public static Color SetG(this Color color, float g) => color with { g = g };

    public static Color SetB(this Color color, float b) => color with { b = b };

    public static Color SetA(this Color color, float a) => color with { a = a };

    /// <summary>Adds the shift to red, green and blue, clamped between 0 and 1.</summary>
    public static Color Shift(this Color color, float shift) =>
        new(Math.Clamp(color.r + shift, 0, 1), Math.Clamp(color.g + shift, 0, 1), Math.Clamp(color.b + shift, 0, 1), color.a);

    public static string ToHex(this Color color) => ((Color32)color).ToHex();

    public static float GetBrightness(this Color color) => (Largest(color) + Smallest(color)) / 2;

    public static float GetSaturation(this Color color)
    {
        var max = Largest(color);
        var min = Smallest(color);
        if (Floats.AreNearlyEqual(max, min))
            return 0;
        return (max - min) / (max + min <= 1 ? max + min : 2 - max - min);
    }

    /// <summary>Degrees from 0 up to 360: red 0, green 120, blue 240; greys have 0.</summary>
    public static float GetHue(this Color color)
    {
        var r = color.r;
        var g = color.g;
        var b = color.b;
        var max = Largest(color);
        var min = Smallest(color);
        if (Floats.AreNearlyEqual(r, g) && Floats.AreNearlyEqual(g, b))
            return 0;

        var sixths = Floats.AreNearlyEqual(r, max) ? (g - b) / (max - min)
            : Floats.AreNearlyEqual(g, max) ? (b - r) / (max - min) + 2
            : (r - g) / (max - min) + 4;
        return sixths < 0 ? sixths * 60 + 360 : sixths * 60;
    }

    static float Largest(Color color) => MathF.Max(color.r, MathF.Max(color.g, color.b));

    static float Smallest(Color color) => MathF.Min(color.r, MathF.Min(color.g, color.b));
}
