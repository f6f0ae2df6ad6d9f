using Engine;

namespace Quenlith;

/// <summary>The look of one tab, with the colours of its background.</summary>
public class TabVisualElementSettings<TEnum> : VisualElementSettings<TEnum> where TEnum : struct, Enum
{
    public Color activeColor = Color.White;
    public Color inactiveColor = Color.White;
}
