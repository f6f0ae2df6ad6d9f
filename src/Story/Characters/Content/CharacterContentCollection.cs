namespace Modules.Story;

/// <summary>Character templates with their parts.</summary>
public class CharacterContentCollection : BaseContentCollection<CharacterContentDescriptor>
{
    /// <summary>The first entry of that gender, or null.</summary>
    public CharacterContentDescriptor? GetContentDescriptor(CharacterGender gender) => Array.Find(Content, entry => entry.gender == gender);
}
