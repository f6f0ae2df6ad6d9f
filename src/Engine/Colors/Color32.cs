namespace Engine;

/// <summary>A colour of four bytes, as pictures and stored records hold it.</summary>
public record struct Color32(byte r, byte g, byte b, byte a = 255)
{
    public byte r = r;
    public byte g = g;
    public byte b = b;
    public byte a = a;

    public static implicit operator Color(Color32 color) => new(color.r / 255f, color.g / 255f, color.b / 255f, color.a / 255f);

    /// <summary>Clamps and rounds each channel to a byte.</summary>
    public static implicit operator Color32(Color color) => new(ToByte(color.r), ToByte(color.g), ToByte(color.b), ToByte(color.a));

    static byte ToByte(float part) => (byte)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
