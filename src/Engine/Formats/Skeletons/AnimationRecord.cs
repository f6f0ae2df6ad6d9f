namespace Engine.Formats;

/// <summary>One movement of the figure: what changes on bones and slots over its seconds.</summary>
public sealed class AnimationRecord
{
    public string name = "";

    /// <summary>Seconds.</summary>
    public float duration;

    /// <summary>Earlier animations that play along beneath this one's own keys, each repeating at its own length.</summary>
    public List<string> layers = [];

    public List<BoneTimelineRecord> bones = [];
    public List<SlotTimelineRecord> slots = [];
    public List<DrawOrderKeyRecord> drawOrder = [];
    public List<SkeletonEventRecord> events = [];
}
