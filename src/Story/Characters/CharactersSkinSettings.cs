using Engine;

namespace Modules.Story;

/// <summary>Looks, or halves of looks, by name.</summary>
public class CharactersSkinSettings : Asset
{
    public List<CharacterData> characterDatas = [];

    /// <summary>The first record of exactly that id, or null.</summary>
    public CharacterData? GetCharacterData(string? characterId) => characterDatas.Find(data => data.characterId == characterId);
}
