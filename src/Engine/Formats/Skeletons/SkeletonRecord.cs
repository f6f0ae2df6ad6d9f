namespace Engine.Formats;

/// <summary>A packed skeleton: bones, slots for attachments, skins and animations.</summary>
public sealed class SkeletonRecord
{
    /// <summary>The name to load it by: "Skeletons/heroine".</summary>
    public string path = "";

    /// <summary>Parents precede their children; the first bone is the root.</summary>
    public List<BoneRecord> bones = [];

    /// <summary>Back to front.</summary>
    public List<SlotRecord> slots = [];

    /// <summary>The first skin is the default, used for attachments that the active skin lacks.</summary>
    public List<SkinRecord> skins = [];

    public List<AnimationRecord> animations = [];

    /// <summary>The easing of cross-fades between animations.</summary>
    public KeyEase mixEase;
}
