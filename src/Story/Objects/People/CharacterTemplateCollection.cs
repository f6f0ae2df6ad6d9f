namespace Modules.Story;

/// <summary>The templates of people, by the names of the genders.</summary>
public class CharacterTemplateCollection : AssetLinkTemplateCollection<BaseCharacter>
{
    public static CharacterTemplateCollection Instance => GetInstance<CharacterTemplateCollection>()!;
}
