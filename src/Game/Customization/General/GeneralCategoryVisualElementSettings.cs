namespace Quenlith.Customization;

/// <summary>The look of one general tab.</summary>
public class GeneralCategoryVisualElementSettings : TabVisualElementSettings<GeneralCategoryType>;
