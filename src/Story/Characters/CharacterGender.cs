namespace Modules.Story;

/// <summary>Its name is also that of the template that a character is made from.</summary>
public enum CharacterGender
{
    Male = 0,
    Female = 1,
}
