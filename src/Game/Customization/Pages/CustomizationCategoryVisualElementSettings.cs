namespace Quenlith.Customization;

/// <summary>The look of one top tab.</summary>
public class CustomizationCategoryVisualElementSettings : TabVisualElementSettings<CustomizationCategory>;
