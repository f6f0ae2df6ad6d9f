namespace Engine.Formats;

/// <summary>A skeletal animation: the timelines of its bones and slots, its draw order and its events.</summary>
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
