namespace Engine.Formats;

/// <summary>A figure of bones: parts hang on slots, skins choose the parts, animations move the bones.</summary>
public sealed class SkeletonRecord
{
    /// <summary>The name to load it by: "Skeletons/heroine".</summary>
    public string path = "";

    /// <summary>Parents stand before their children; the first bone is the root.</summary>
    public List<BoneRecord> bones = [];

    /// <summary>Back to front.</summary>
    public List<SlotRecord> slots = [];

    /// <summary>In order: the first skin serves where another has no part.</summary>
    public List<SkinRecord> skins = [];

    public List<AnimationRecord> animations = [];

    /// <summary>How one animation grows out of the one before.</summary>
    public KeyEase mixEase;
}
