namespace Modules.Story;

/// <summary>The options, reactions and matching rules of one gender. A copy shares the options.</summary>
public class CharacterCustomizationGenderData : EnumDatas<CharacterGender, CharacterCustomizationCategoryData>
{
    public CharacterCustomizationAnimationData characterCustomizationAnimationData = new();
    public ClothMatchingData clothMatchingData = new();

    public CharacterCustomizationGenderData() { }

    public CharacterCustomizationGenderData(CharacterCustomizationGenderData other) : base(other)
    {
        characterCustomizationAnimationData = new CharacterCustomizationAnimationData(other.characterCustomizationAnimationData);
        clothMatchingData = new ClothMatchingData(other.clothMatchingData);
    }
}
