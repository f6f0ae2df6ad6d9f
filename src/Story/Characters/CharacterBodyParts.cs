namespace Modules.Story;

/// <summary>How the parts of a look are grouped.</summary>
public static class CharacterBodyParts
{
    /// <summary>A part's group is stored above this many bits.</summary>
    public const int BodyPartEnumShift = 16;

    /// <summary>Parts from this group on (hair, make-up, marks, objects) stay on when the clothes are taken off.</summary>
    public const int noRemoveBodyPartIndex = 10;

    static readonly CharacterPartCategory[] categories = Enum.GetValues<CharacterPartCategory>();

    public static bool IsCloth(this CharacterBodyPart part) => part >= CharacterBodyPart.Hat;

    public static bool SurvivesStrip(this CharacterBodyPart part) => (int)part >> BodyPartEnumShift >= noRemoveBodyPartIndex;

    /// <summary>The category of any part but <see cref="CharacterBodyPart.None"/>.</summary>
    public static CharacterPartCategory Category(this CharacterBodyPart part) => categories[(int)part >> BodyPartEnumShift];

    /// <summary>The parts of a category, in ascending order.</summary>
    public static IEnumerable<CharacterBodyPart> Parts(this CharacterPartCategory category) =>
        Enum.GetValues<CharacterBodyPart>().Where(part => part != CharacterBodyPart.None && part.Category() == category);
}
