namespace Modules.Story;

/// <summary>The two halves of a character's look.</summary>
public enum CharacterCustomizationCategory
{
    Body = 0,
    Clothes = 1,
}
