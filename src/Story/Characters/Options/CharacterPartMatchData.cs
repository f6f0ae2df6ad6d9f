namespace Modules.Story;

/// <summary>A rule against every part of a category.</summary>
public class CharacterPartMatchData : ClothMatchData<CharacterPartCategory>
{
    public CharacterPartMatchData() { }

    public CharacterPartMatchData(CharacterPartMatchData other) : base(other) { }
}
