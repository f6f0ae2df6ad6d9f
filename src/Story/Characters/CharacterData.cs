using Engine;

namespace Modules.Story;

/// <summary>A character's look: what it wears and the colours of skin and hair.</summary>
public class CharacterData
{
    public string characterId = "";
    public CharacterGender gender = CharacterGender.Male;

    [Stored] List<CharacterSkinPart> skinParts = [];

    public SkinColorData skinColorData = new();
    public HairColorData hairColorData = new();

    public CharacterData() { }

    /// <summary>Copies the parts, and shares the colour records with the source.</summary>
    public CharacterData(CharacterData other)
    {
        characterId = other.characterId;
        gender = other.gender;
        skinColorData = other.skinColorData;
        hairColorData = other.hairColorData;
        SetParts(other.skinParts);
    }

    public List<CharacterSkinPart> SkinParts => skinParts;

    public void SetParts(IReadOnlyList<CharacterSkinPart> parts) =>
        skinParts.CopyFrom(parts, static part => new CharacterSkinPart(part));

    /// <summary>A copy that holds only the body parts or only the clothes.</summary>
    public CharacterData GetSubset(CharacterCustomizationCategory category) =>
        new(this) { skinParts = skinParts.FindAll(part => part.Category == category) };

    /// <summary>Replaces the body parts or the clothes with those of a subset. Does nothing if the genders differ.</summary>
    public void SetSubset(CharacterData subset, CharacterCustomizationCategory category)
    {
        if (subset.gender != gender)
            return;

        skinParts.RemoveAll(part => part.Category == category);
        skinParts.AddRange(subset.skinParts.ConvertAll(part => new CharacterSkinPart(part)));
    }
}
