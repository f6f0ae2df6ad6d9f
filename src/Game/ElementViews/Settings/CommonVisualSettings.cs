using Engine;
using Engine.Drawing;

namespace Quenlith;

/// <summary>The look that all elements of a set share. The additional colours are those of the selected one.</summary>
public struct CommonVisualSettings
{
    public Sprite? backSprite;
    public Color backSpriteMainColor;
    public Color backSpriteAdditionalColor;
    public Color itemMainColor;
    public Color itemAdditionalColor;

    public readonly Color BackColor(bool isSelected) => isSelected ? backSpriteAdditionalColor : backSpriteMainColor;

    public readonly Color ItemColor(bool isSelected) => isSelected ? itemAdditionalColor : itemMainColor;
}
