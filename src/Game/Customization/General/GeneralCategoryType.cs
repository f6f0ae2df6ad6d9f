namespace Quenlith.Customization;

/// <summary>The tabs that the general page can have.</summary>
public enum GeneralCategoryType
{
    Gender = 0,
    SkinTone = 1,
    Name = 2,
}
