using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The look of one part button.</summary>
public class CharacterPartVisualElementSettings : SelectorVisualElementSettings<CharacterBodyPart>;
