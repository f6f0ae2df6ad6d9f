using Engine;

namespace Modules.Story;

/// <summary>The skin tones that people are coloured in.</summary>
public static class SkinTones
{
    /// <summary>The tones in which skin and lips are drawn, see art/People/palettes.pen.</summary>
    const uint DrawnSkin = 0xfbd3b6;
    const uint DrawnLips = 0xe2636c;

    public static SkinColorData Porcelain => Tone("porcelain", skin: 0xffdfca, gloss: 0xfff4ea, shadow: 0x984448, lips: 0xec7a86);

    public static SkinColorData Fair => Tone("fair", skin: 0xfdd0b0, gloss: 0xffefdc, shadow: 0x963a3a, lips: 0xec6470);

    public static SkinColorData Olive => Tone("olive", skin: 0xf0ba92, gloss: 0xffe2c4, shadow: 0x742e30, lips: 0xd66e68);

    public static SkinColorData Tan => Tone("tan", skin: 0xdca274, gloss: 0xfcd6ac, shadow: 0x582822, lips: 0xc45c58);

    public static SkinColorData Brown => Tone("brown", skin: 0xb87a52, gloss: 0xecb88a, shadow: 0x3c181a, lips: 0xb44c54);

    public static SkinColorData Deep => Tone("deep", skin: 0x905a3e, gloss: 0xcc966e, shadow: 0x260e12, lips: 0x8e4042);

    public static IReadOnlyList<SkinColorData> All => [Porcelain, Fair, Olive, Tan, Brown, Deep];

    /// <summary>Adds lipstick and eye shadow, as 0xRRGGBB.</summary>
    public static SkinColorData MadeUp(this SkinColorData colors, uint lipstick, uint eyeShadow)
    {
        colors.lipsData = Dye(lipstick);
        colors.shadesData = Dye(eyeShadow);
        return colors;
    }

    /// <summary>Brings the lips most of the way to the tone of the skin.</summary>
    public static SkinColorData BareLipped(this SkinColorData colors)
    {
        colors.lipsSkinData.color = Color.Lerp(colors.lipsSkinData.color, colors.headSkinData.color, 0.45f);
        return colors;
    }

    internal static Color32 Rgb(uint color) => new((byte)(color >> 16), (byte)(color >> 8), (byte)color);

    static SkinColorData Tone(string name, uint skin, uint gloss, uint shadow, uint lips) => new()
    {
        name = name,
        bodySkinData = Zone(skin, DrawnSkin, gloss, shadow),
        headSkinData = Zone(skin, DrawnSkin, gloss, shadow),
        lipsSkinData = Zone(lips, DrawnLips, gloss, shadow),
        lashesData = Dye(0x2e1018),
        lipsData = new CommonColorDataSubset { color = default },
        shadesData = Dye(shadow),
    };

    static SkinColorDataSubset Zone(uint tone, uint drawn, uint gloss, uint shadow) => new()
    {
        color = Rgb(tone),
        substructionColor = Rgb(drawn),
        specularColor = Rgb(gloss),
        specularValue = 0.85f,
        specularPower = 1.2f,
        shadowColor = Rgb(shadow),
        shadowValue = 0.6f,
        shadowPower = 1.7f,
        shadowLowValue = 0.4f,
    };

    static CommonColorDataSubset Dye(uint color) => new() { color = Rgb(color), lowValue = 0.6f };
}
