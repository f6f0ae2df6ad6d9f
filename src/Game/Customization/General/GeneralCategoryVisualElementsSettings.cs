namespace Quenlith.Customization;

/// <summary>The looks of the general tabs.</summary>
public class GeneralCategoryVisualElementsSettings
    : TabVisualElementsSettings<GeneralCategoryVisualElementSettings, GeneralCategoryType>;
