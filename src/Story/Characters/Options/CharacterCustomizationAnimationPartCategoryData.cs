namespace Modules.Story;

/// <summary>Reactions to the parts of one category, with a fallback for parts that have none.</summary>
public class CharacterCustomizationAnimationPartCategoryData : EnumDatas<CharacterPartCategory, CharacterCustomizationAnimationBodyPartData>
{
    public CharacterAnimationsData categoryDatas = new();

    public CharacterCustomizationAnimationPartCategoryData() { }

    public CharacterCustomizationAnimationPartCategoryData(CharacterCustomizationAnimationPartCategoryData other) : base(other) =>
        categoryDatas = new CharacterAnimationsData(other.categoryDatas);
}
