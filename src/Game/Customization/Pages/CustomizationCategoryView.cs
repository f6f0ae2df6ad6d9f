using Engine;

namespace Quenlith.Customization;

/// <summary>A top tab. The active one is underlined.</summary>
public class CustomizationCategoryView : TabElementView<CustomizationCategory, CustomizationCategoryVisualElementSettings>
{
    const string ActiveTags = "<color=#000000ff><u color=#009dffff>";
    const string InactiveTags = "<color=#ffffffff><u color=#009dff00>";

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        textLabel.Text = $"{(isActive ? ActiveTags : InactiveTags)}{CachedVisualSettings.label}</u>";
        textLabel.Color = isActive ? Color.White : Color.Black;
    }
}
