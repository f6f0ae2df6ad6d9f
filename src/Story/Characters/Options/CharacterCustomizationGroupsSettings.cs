using Modules.Singletons;

namespace Modules.Story;

/// <summary>Parts that belong together. Not used by the game.</summary>
public class CharacterCustomizationGroupsSettings : ScriptableSingleton<CharacterCustomizationGroupsSettings>
{
    public Dictionary<CharacterBodyPart, List<CharacterBodyPart>> groupSettings = [];
}
