using Modules.Story;

namespace Screenplay;

/// <summary>A person who can be put on the stage.</summary>
/// <param name="Height">Compared with that of an average woman.</param>
/// <param name="Outfits">The names of the clothes presets; the first is worn unless the story says otherwise.</param>
/// <param name="Garments">The skins of the person's skeleton.</param>
public sealed record Role(string Name, CharacterGender Gender, float Height,
    IReadOnlyList<string> Outfits, IReadOnlyList<string> Garments, IReadOnlyList<string> Animations);
