namespace Modules.Story;

/// <summary>Makes people, by the names of the genders.</summary>
public class CharacterFactory : Factory<BaseCharacter>;
