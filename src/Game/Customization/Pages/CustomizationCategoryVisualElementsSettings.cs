namespace Quenlith.Customization;

/// <summary>The looks of the top tabs.</summary>
public class CustomizationCategoryVisualElementsSettings
    : TabVisualElementsSettings<CustomizationCategoryVisualElementSettings, CustomizationCategory>;
