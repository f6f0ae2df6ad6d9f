namespace Modules.Story;

/// <summary>The rules of one garment part against single parts.</summary>
public class BodypartClothMatchingData : EnumDatas<CharacterBodyPart, CharacterBodyPartMatchData>;
