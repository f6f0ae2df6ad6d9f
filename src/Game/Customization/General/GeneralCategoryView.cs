namespace Quenlith.Customization;

/// <summary>A tab of the general page.</summary>
public class GeneralCategoryView : TabElementView<GeneralCategoryType, GeneralCategoryVisualElementSettings>;
