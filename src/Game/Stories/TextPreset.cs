using Modules.Story;

namespace Quenlith.Story;

/// <summary>The text styles that a story can name.</summary>
public class TextPreset : Engine.Asset
{
    public List<TextCustomizationPreset> TextCustomizationPresets { get; set; } = [];
}
