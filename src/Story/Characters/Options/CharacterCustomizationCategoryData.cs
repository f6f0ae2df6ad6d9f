namespace Modules.Story;

/// <summary>The parts that are offered for one half of a look.</summary>
public class CharacterCustomizationCategoryData : EnumDatas<CharacterCustomizationCategory, CharacterCustomizationBodypartData>;
