using Modules.Story;

namespace Quenlith.Story;

/// <summary>The bubble styles that a story can name.</summary>
public class BubblePreset : Engine.Asset
{
    public List<BubbleCustomizationPreset> BubbleCustomizationPresets { get; set; } = [];
}
