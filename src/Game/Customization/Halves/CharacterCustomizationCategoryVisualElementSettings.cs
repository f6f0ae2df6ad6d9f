using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The look of one body or clothes tab.</summary>
public class CharacterCustomizationCategoryVisualElementSettings : TabVisualElementSettings<CharacterCustomizationCategory>;
