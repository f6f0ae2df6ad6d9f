using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The tab of one half of a look.</summary>
public class CharacterCustomizationCategoryView
    : TabElementView<CharacterCustomizationCategory, CharacterCustomizationCategoryVisualElementSettings>;
