namespace Modules.Story;

/// <summary>Character templates with their parts. Not used by the game.</summary>
public class CharacterContentCollection : BaseContentCollection<CharacterContentDescriptor>
{
    /// <summary>The first entry of that gender, or null.</summary>
    public CharacterContentDescriptor? GetContentDescriptor(CharacterGender gender) => Array.Find(Content, entry => entry.gender == gender);
}
