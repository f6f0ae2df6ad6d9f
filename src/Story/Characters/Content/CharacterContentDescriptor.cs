namespace Modules.Story;

/// <summary>The template of one gender with its parts.</summary>
public class CharacterContentDescriptor : ContentDescriptor
{
    public CharacterGender gender;
    public CharacterPartDescriptor[] characterParts = [];
}
