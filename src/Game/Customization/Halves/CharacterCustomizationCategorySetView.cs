using Modules.Story;

namespace Quenlith.Customization;

/// <summary>A plain tab bar over body and clothes, for a screen without a general page.</summary>
public class CharacterCustomizationCategorySetView : TabElementSetView<
    CharacterCustomizationCategoryView,
    CharacterCustomizationCategory,
    CharacterCustomizationCategoryVisualElementsSettings,
    CharacterCustomizationCategoryVisualElementSettings>;
