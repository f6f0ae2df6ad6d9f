using Engine;

namespace Modules.Colors;

/// <summary>The operations of <see cref="ColorExtension"/> for byte colours, and packing them into an integer.</summary>
public static class Color32Extension
{
    public static Color32 RandomColor => new(RandomByte(), RandomByte(), RandomByte());

    /// <summary>A colour of the given components; the receiver is ignored.</summary>
    public static Color32 Set(this Color32 color, byte r, byte g, byte b, byte a) => new(r, g, b, a);

    public static Color32 SetR(this Color32 color, byte r) => color with { r = r };

    public static Color32 SetG(this Color32 color, byte g) => color with { g = g };

    public static Color32 SetB(this Color32 color, byte b) => color with { b = b };

    public static Color32 SetA(this Color32 color, byte a) => color with { a = a };

    /// <summary>Adds the shift to red, green and blue, capped at 255.</summary>
    public static Color32 Shift(this Color32 color, byte shift) =>
        new(Add(color.r, shift), Add(color.g, shift), Add(color.b, shift), color.a);

    /// <summary>"#RRGGBBAA".</summary>
    public static string ToHex(this Color32 color) => $"#{color.r:X2}{color.g:X2}{color.b:X2}{color.a:X2}";

    /// <summary>0xAARRGGBB.</summary>
    public static uint ToUInt(this Color32 color) => (uint)(color.a << 24 | color.r << 16 | color.g << 8 | color.b);

    public static int ToInt(this Color32 color) => (int)color.ToUInt();

    public static Color32 ToColor32(this uint color) =>
        new((byte)(color >> 16), (byte)(color >> 8), (byte)color, (byte)(color >> 24));

    public static float GetBrightness(this Color32 color) => ((Color)color).GetBrightness();

    public static float GetSaturation(this Color32 color) => ((Color)color).GetSaturation();

    public static float GetHue(this Color32 color) => ((Color)color).GetHue();

    static byte RandomByte() => (byte)Chance.Range(0, 256);

    static byte Add(byte part, byte shift) => (byte)Math.Min(part + shift, 255);
}
