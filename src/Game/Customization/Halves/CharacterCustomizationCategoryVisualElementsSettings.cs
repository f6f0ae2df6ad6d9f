using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The looks of the body or clothes tabs.</summary>
public class CharacterCustomizationCategoryVisualElementsSettings
    : TabVisualElementsSettings<CharacterCustomizationCategoryVisualElementSettings, CharacterCustomizationCategory>;
