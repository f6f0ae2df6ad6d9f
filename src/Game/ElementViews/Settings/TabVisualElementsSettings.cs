namespace Quenlith;

/// <summary>The tabs of a bar, in their order.</summary>
public class TabVisualElementsSettings<TSettings, TEnum> : VisualElementsSettings<TSettings, TEnum>
    where TSettings : TabVisualElementSettings<TEnum>
    where TEnum : struct, Enum;
