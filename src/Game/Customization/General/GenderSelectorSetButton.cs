using Modules.Story;

namespace Quenlith.Customization;

/// <summary>One button for each offered gender.</summary>
public class GenderSelectorSetButton : BaseSelectorSetButton<
    GenderSelectorButton, CharacterCustomizationGenderData, GenderVisualElementsSettings, GenderVisualElementSettings, CharacterGender, object>;
