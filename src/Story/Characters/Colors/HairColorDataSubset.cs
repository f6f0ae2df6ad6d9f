using Engine;

namespace Modules.Story;

/// <summary>Three colours that the greys of drawn hair are turned into.</summary>
public class HairColorDataSubset
{
    public Color32 lightColor = new(255, 255, 255);
    public Color32 darkColor = new(0, 0, 0);
    public Color32 middleColor = new(127, 127, 127);
    public float lowInterpolationValue;
    public float highInterpolationValue = 1;
    public float middleValue;
}
