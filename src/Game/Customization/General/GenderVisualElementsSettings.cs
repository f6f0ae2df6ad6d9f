using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The looks of the gender buttons.</summary>
public class GenderVisualElementsSettings
    : SelectorVisualElementsSettings<GenderVisualElementSettings, CharacterGender>;
