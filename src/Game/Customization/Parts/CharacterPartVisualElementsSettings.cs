using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The looks of the part buttons.</summary>
public class CharacterPartVisualElementsSettings
    : SelectorVisualElementsSettings<CharacterPartVisualElementSettings, CharacterBodyPart>;
