using Modules.Story;

namespace Quenlith.Customization;

/// <summary>A plain tab bar over body and clothes, for a screen without a general page. Not used by the game.</summary>
public class CharacterCustomizationCategorySetView : TabElementSetView<
    CharacterCustomizationCategoryView,
    CharacterCustomizationCategory,
    CharacterCustomizationCategoryVisualElementsSettings,
    CharacterCustomizationCategoryVisualElementSettings>;
