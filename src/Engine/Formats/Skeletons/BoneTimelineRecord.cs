namespace Engine.Formats;

/// <summary>What one bone adds to its setup pose over time: degrees, units, and factors that multiply.</summary>
public sealed class BoneTimelineRecord
{
    public string bone = "";

    /// <summary>Degrees in x.</summary>
    public List<PoseKeyRecord> rotate = [];
    public List<PoseKeyRecord> translate = [];
    public List<PoseKeyRecord> scale = [];
}
