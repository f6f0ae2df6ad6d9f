using Engine;

namespace Modules.Story;

/// <summary>How skin is coloured: its tone, its highlights and its shadows.</summary>
public class SkinColorDataSubset
{
    public Color32 color = new(247, 221, 196);
    public Color32 substructionColor = new(247, 221, 196);
    public Color32 specularColor = new(247, 221, 196);
    public float specularValue;
    public float specularPower = 1;
    public Color32 shadowColor = new(0, 0, 0);
    public float shadowValue;
    public float shadowPower = 1;
    public float shadowLowValue;
    public float shadowHighValue = 1;
}
