namespace Modules.Story;

/// <summary>The skins that one character wears.</summary>
public class CharacterSkin
{
    public string? characterId;
    public List<CharacterSkinPart> characterSkinParts = [];
}
