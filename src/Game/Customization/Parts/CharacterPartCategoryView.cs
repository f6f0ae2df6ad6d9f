using Engine.Drawing;
using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The button of one part, with an icon in the colour of its label.</summary>
public class CharacterPartCategoryView
    : BaseSelectorButton<CharacterCustomizationBodypartData, CharacterPartVisualElementSettings, CharacterBodyPart, CustomizationController>
{
    public Image iconImage = null!;

    public override void Initialize(
        CommonVisualSettings commonVisualSettings,
        CharacterPartVisualElementSettings? visualSettings,
        CharacterCustomizationBodypartData data,
        CustomizationController? transferData)
    {
        base.Initialize(commonVisualSettings, visualSettings, data, transferData);
        iconImage.Sprite = visualSettings?.mainSprite;
        iconImage.Enabled = iconImage.Sprite is not null;
    }

    public override void SetSelected(bool isSelected)
    {
        base.SetSelected(isSelected);
        iconImage.Color = CachedCommonVisualSettings.ItemColor(isSelected);
    }
}
