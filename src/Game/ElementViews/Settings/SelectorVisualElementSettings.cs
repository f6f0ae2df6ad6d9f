namespace Quenlith;

/// <summary>The look of one selector button. Its colours come from the set's <see cref="CommonVisualSettings"/>.</summary>
public class SelectorVisualElementSettings<TEnum> : VisualElementSettings<TEnum> where TEnum : struct, Enum;
