using Engine;

namespace Modules.Story;

/// <summary>The colours of one kind of bubble, as authoring tools keep them.</summary>
public class BubbleCustomizationPreset
{
    public string? presetName;
    public ReplicaType replicaType;
    public Color32 bubbleBackColor = Color.White;
    public Color32 bubbleBorderColor = Color.White;
    public Color32 authorCaseColor = Color.White;
    public Color32 authorNameColor = Color.Black;
    public BubbleShowType bubbleShowType;

    public BubbleCustomizationPreset() { }

    public BubbleCustomizationPreset(BubbleCustomizationPreset other)
    {
        presetName = other.presetName;
        replicaType = other.replicaType;
        bubbleBackColor = other.bubbleBackColor;
        bubbleBorderColor = other.bubbleBorderColor;
        authorCaseColor = other.authorCaseColor;
        authorNameColor = other.authorNameColor;
        bubbleShowType = other.bubbleShowType;
    }
}
