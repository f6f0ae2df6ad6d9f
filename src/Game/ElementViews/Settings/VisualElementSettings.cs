using Engine.Drawing;

namespace Quenlith;

/// <summary>The icon and label of the element that stands for one value of an enumeration.</summary>
public class VisualElementSettings<TEnum> where TEnum : struct, Enum
{
    public TEnum type;
    public Sprite? mainSprite;
    public string label = "";
}
