namespace Modules.Story;

/// <summary>The skins that are offered for one part, in display order.</summary>
public class CharacterCustomizationBodypartData : EnumDatas<CharacterBodyPart, string>;
