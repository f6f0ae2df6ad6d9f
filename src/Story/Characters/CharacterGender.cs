namespace Modules.Story;

/// <summary>A character's gender. Each name is also that of the template that a character is made from.</summary>
public enum CharacterGender
{
    Male = 0,
    Female = 1,
}
