/*
 * Keeps three independent tables keyed by character id: the skin set type, the wardrobe look and
 * the customization look. Setters replace a whole entry and getters accept unknown ids, so no
 * character has to be registered first. The copy constructor builds new tables, so later changes
 * to the entries of one instance leave the other alone.
 */
using Engine;

namespace Modules.Story;

/// <summary>What the characters of one story wear, by their ids.</summary>
public class IngameCharacterSaveData
{
    [Stored] Dictionary<string, CharacterSkinSetType> characterSkinSetTypes = [];
    [Stored] Dictionary<string, CharacterData> wardrobeCharactersData = [];
    [Stored] Dictionary<string, CharacterData> customizationCharactersData = [];

    public IngameCharacterSaveData() { }

    public IngameCharacterSaveData(IngameCharacterSaveData other)
    {
        characterSkinSetTypes = new(other.characterSkinSetTypes);
        wardrobeCharactersData = Copy(other.wardrobeCharactersData);
        customizationCharactersData = Copy(other.customizationCharactersData);
    }

    /// <summary>The outfit chosen in the story's wardrobe, or null.</summary>
    public CharacterData? GetWardrobeCharactersData(string characterId) =>
        wardrobeCharactersData.GetValueOrDefault(characterId);

    /// <summary>The look from the customization screen, or null.</summary>
    public CharacterData? GetCustomizationCharactersData(string characterId) =>
        customizationCharactersData.GetValueOrDefault(characterId);

    /// <summary>
    /// An unknown id gives the default value of the type, which a caller cannot tell from the same
    /// value stored on purpose.
    /// </summary>
    public CharacterSkinSetType GetCharacterSkinSetType(string characterId) =>
        characterSkinSetTypes.GetValueOrDefault(characterId);

    /// <summary>
    /// Stores the reference itself, so a later change to the passed object also changes the saved
    /// look.
    /// </summary>
    public void SetWardrobeCharactersData(string characterId, CharacterData characterData) =>
        wardrobeCharactersData[characterId] = characterData;

    public void SetCustomizationCharactersData(string characterId, CharacterData characterData) =>
        customizationCharactersData[characterId] = characterData;

    public void SetCharacterSkinSetType(string characterId, CharacterSkinSetType type) =>
        characterSkinSetTypes[characterId] = type;

    public void ClearCharacterData()
    {
        characterSkinSetTypes.Clear();
        wardrobeCharactersData.Clear();
        customizationCharactersData.Clear();
    }

    /// <summary>
    /// Makes a new CharacterData for each entry, because copying only the dictionary would leave
    /// both saves holding the same look objects.
    /// </summary>
    static Dictionary<string, CharacterData> Copy(Dictionary<string, CharacterData> looks) =>
        looks.ToDictionary(look => look.Key, look => new CharacterData(look.Value));
}
