using Engine.Drawing;

namespace Modules.Story;

/// <summary>Writes a character's colours as the values that the "Character" effect reads.</summary>
public static class CharacterColorValues
{
    public static void SetSkinColors(this MaterialValues values, SkinColorData colors)
    {
        values.SetSkin("_Skin", colors.bodySkinData);
        values.SetSkin("_HeadSkin", colors.headSkinData);
        values.SetSkin("_LipsSkin", colors.lipsSkinData);
        values.SetTint("_Lashes", colors.lashesData);
        values.SetTint("_Lips", colors.lipsData);
        values.SetTint("_Shades", colors.shadesData);
    }

    public static void SetHairColors(this MaterialValues values, HairColorData colors)
    {
        values.SetRamp("_Hair", colors.colorData);
        values.SetRamp("_HairRoot", colors.rootColorData);
        values.Set("_HairToRootLowInterpolationValue", colors.lowHairToRootInterpolationValue);
        values.Set("_HairToRootHighInterpolationValue", colors.highHairToRootInterpolationValue);
    }

    static void SetSkin(this MaterialValues values, string zone, SkinColorDataSubset skin)
    {
        values.Set(zone + "Color", skin.color);
        values.Set(zone + "Substruction", skin.substructionColor);
        values.Set(zone + "SpecularColor", skin.specularColor);
        values.Set(zone + "SpecularValue", skin.specularValue);
        values.Set(zone + "SpecularPower", skin.specularPower);
        values.Set(zone + "ShadowColor", skin.shadowColor);
        values.Set(zone + "ShadowValue", skin.shadowValue);
        values.Set(zone + "ShadowPower", skin.shadowPower);
        values.Set(zone + "ShadowHighValue", skin.shadowHighValue);
        values.Set(zone + "ShadowLowValue", skin.shadowLowValue);
    }

    static void SetRamp(this MaterialValues values, string zone, HairColorDataSubset hair)
    {
        values.Set(zone + "LightColor", hair.lightColor);
        values.Set(zone + "DarkColor", hair.darkColor);
        values.Set(zone + "MiddleColor", hair.middleColor);
        values.Set(zone + "LowInterpolationValue", hair.lowInterpolationValue);
        values.Set(zone + "HighInterpolationValue", hair.highInterpolationValue);
        values.Set(zone + "MiddleValue", hair.middleValue);
    }

    static void SetTint(this MaterialValues values, string zone, CommonColorDataSubset tint)
    {
        values.Set(zone + "Color", tint.color);
        values.Set(zone + "HighValue", tint.highValue);
        values.Set(zone + "LowValue", tint.lowValue);
    }
}
