namespace Modules.Story;

/// <summary>The colours that hair, drawn in greys, is turned into.</summary>
public static class HairTones
{
    public static HairColorData Auburn => Tone("auburn", dark: 0x3c1018, middle: 0xac4426, light: 0xffb474, roots: 0x862c22);

    public static HairColorData Chestnut => Tone("chestnut", dark: 0x1e0e12, middle: 0x5a3628, light: 0xc8966c, roots: 0x482a24);

    public static HairColorData Black => Tone("black", dark: 0x100816, middle: 0x30223a, light: 0x9484b0, roots: 0x281a2c);

    public static HairColorData Blonde => Tone("blonde", dark: 0x6e3e24, middle: 0xe8b662, light: 0xfff8d4, roots: 0xbc8446);

    public static HairColorData Ginger => Tone("ginger", dark: 0x54200e, middle: 0xcc7030, light: 0xffd08c, roots: 0xa85426);

    public static HairColorData Silver => Tone("silver", dark: 0x585070, middle: 0xcac6da, light: 0xffffff, roots: 0xa8a2bc);

    public static HairColorData Rose => Tone("rose", dark: 0x581c48, middle: 0xe07ca4, light: 0xffe4ec, roots: 0xa84c80);

    public static IReadOnlyList<HairColorData> All => [Auburn, Chestnut, Black, Blonde, Ginger, Silver, Rose];

    static HairColorData Tone(string name, uint dark, uint middle, uint light, uint roots) => new()
    {
        name = name,
        colorData = Ramp(dark, middle, light),
        rootColorData = Ramp(dark, roots, middle),
        highHairToRootInterpolationValue = 0.5f,
    };

    static HairColorDataSubset Ramp(uint dark, uint middle, uint light) => new()
    {
        darkColor = SkinTones.Rgb(dark),
        middleColor = SkinTones.Rgb(middle),
        lightColor = SkinTones.Rgb(light),
        middleValue = 0.5f,
    };
}
