namespace Quenlith.Customization;

/// <summary>The top tabs of the customization screen.</summary>
public enum CustomizationCategory
{
    General = 0,
    Body = 1,
    Wardrobe = 2,
}
