namespace Quenlith;

/// <summary>The looks of the buttons that a selector may show.</summary>
public class SelectorVisualElementsSettings<TSettings, TEnum> : VisualElementsSettings<TSettings, TEnum>
    where TSettings : SelectorVisualElementSettings<TEnum>
    where TEnum : struct, Enum;
