using Engine;

namespace Modules.Story;

/// <summary>The rules of one category of clothes: for its single parts, and against whole categories.</summary>
public class CategoryClothMatchingDatas : EnumDatas<CharacterPartCategory, BodypartClothMatchingData>
{
    [Stored] List<CharacterPartMatchData> characterPartMatchData = [];

    public CategoryClothMatchingDatas() { }

    public CategoryClothMatchingDatas(CategoryClothMatchingDatas other) : base(other) =>
        characterPartMatchData.CopyFrom(other.characterPartMatchData, static entry => new CharacterPartMatchData(entry));

    public List<CharacterPartMatchData> CharacterPartMatchData => characterPartMatchData;
}
