namespace Modules.Story;

/// <summary>Where a character's outfit comes from.</summary>
public enum CharacterSkinSetType
{
    /// <summary>The current state of the story.</summary>
    State = 0,

    /// <summary>The player's own design.</summary>
    Customization = 1,

    /// <summary>The player's choice from the story's wardrobe.</summary>
    Wardrobe = 2,
}
