namespace Modules.Story;

/// <summary>The colours of a character's hair, and of its roots.</summary>
public class HairColorData
{
    public string? name;
    public HairColorDataSubset colorData = new();
    public HairColorDataSubset rootColorData = new();
    public float lowHairToRootInterpolationValue;
    public float highHairToRootInterpolationValue;
}
