/*
 * Wraps the list of gender records; a copy gets a new record for each entry, while the
 * CharacterCustomizationCategoryData objects inside stay shared with the source.
 */
using Engine;

namespace Modules.Story;

/// <summary>What the customization screen offers, for each gender.</summary>
public class CharacterCustomizationData
{
    [Stored] List<CharacterCustomizationGenderData> genderDatas = [];

    public CharacterCustomizationData() { }

    public CharacterCustomizationData(CharacterCustomizationData other) =>
        genderDatas.CopyFrom(other.genderDatas, static entry => new CharacterCustomizationGenderData(entry));

    public List<CharacterCustomizationGenderData> GenderDatas => genderDatas;
}
