namespace Modules.Story;

/// <summary>Reactions to a change of one part; one of the lists is picked at random.</summary>
public class CharacterCustomizationAnimationBodyPartData : EnumDatas<CharacterBodyPart, CharacterAnimationsData>;
