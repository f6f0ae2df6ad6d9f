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

    /// <summary>A look of its own with the same colours: both change when those do.</summary>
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

    /// <summary>The same character with one half of the look.</summary>
    public CharacterData GetSubset(CharacterCustomizationCategory category) =>
        new(this) { skinParts = skinParts.FindAll(part => part.Category == category) };

    /// <summary>Takes over one half of the look of another character, unless it is of the other gender.</summary>
    public void SetSubset(CharacterData subset, CharacterCustomizationCategory category)
    {
        if (subset.gender != gender)
            return;

        skinParts.RemoveAll(part => part.Category == category);
        skinParts.AddRange(subset.skinParts.ConvertAll(part => new CharacterSkinPart(part)));
    }
}
