using Engine;
using Modules.Singletons;

namespace Modules.Story;

/// <summary>The presets that story characters are dressed from. An unknown name returns null.</summary>
public class CharactersSkinSettingsCollection : ScriptableSingleton<CharactersSkinSettingsCollection>
{
    [Stored] CharactersSkinSettings charactersSkinSettings = new();
    [Stored] CharactersSkinSettings characterBodySkinSettings = new();
    [Stored] CharactersSkinSettings characterClothesSkinSettings = new();

    /// <summary>Whole looks, by the character's name.</summary>
    public CharactersSkinSettings CharactersSkinSettings => charactersSkinSettings;

    public CharactersSkinSettings CharacterBodySkinSettings => characterBodySkinSettings;

    public CharactersSkinSettings CharacterclothesSkinSettings => characterClothesSkinSettings;

    public CharacterData? GetCharacterData(string? name) => charactersSkinSettings.GetCharacterData(name);

    public CharacterData? GetCharacterBodyData(string? name) => characterBodySkinSettings.GetCharacterData(name);

    public CharacterData? GetCharacterClothesData(string? name) => characterClothesSkinSettings.GetCharacterData(name);
}
