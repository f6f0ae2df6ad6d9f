using SkiaSharp;

namespace Content.Pen;

/// <summary>The tones of one material, from its highlight to its outline.</summary>
sealed record Palette(SKColor Hi, SKColor Lit, SKColor Base, SKColor Sh, SKColor Deep, SKColor Line)
{
    static readonly SKColor sunlight = new(0xfffff6e4);

    /// <summary>The multiplier that derives a shadow tone, tinted towards plum.</summary>
    static readonly SKColor shadow = new(0xffc0a4c0);

    /// <summary>Reads "palette NAME #base"; tones that no option gives are derived from the base.</summary>
    public static Palette Read(Statement statement)
    {
        var color = Parse(statement.Argument(1));
        var hi = Tone("hi", Mix(color, sunlight, 0.45f));
        var sh = Tone("sh", Shade(color));
        var deep = Tone("deep", Shade(sh));
        return new Palette(hi, Tone("lit", Mix(color, hi, 0.4f)), color, sh, deep, Tone("line", Shade(deep)));

        SKColor Tone(string name, SKColor derived) => statement.Option(name) is { } text ? Parse(text) : derived;

        SKColor Parse(string text) => SKColor.TryParse(text, out var parsed) ? parsed : throw statement.Mistake($"a colour instead of '{text}'");
    }

    public static SKColor Mix(SKColor from, SKColor to, float amount)
    {
        return new SKColor(Part(from.Red, to.Red), Part(from.Green, to.Green), Part(from.Blue, to.Blue), Part(from.Alpha, to.Alpha));

        byte Part(byte one, byte other) => (byte)MathF.Round(float.Lerp(one, other, Math.Clamp(amount, 0, 1)));
    }

    public SKColor? Find(string tone) => tone switch
    {
        "hi" => Hi,
        "lit" => Lit,
        "base" => Base,
        "sh" => Sh,
        "deep" => Deep,
        "line" => Line,
        _ => null,
    };

    static SKColor Shade(SKColor color) =>
        new((byte)(color.Red * shadow.Red / 255), (byte)(color.Green * shadow.Green / 255), (byte)(color.Blue * shadow.Blue / 255));
}
