namespace Engine.Formats;

/// <summary>What one slot shows over time, and in which colour.</summary>
public sealed class SlotTimelineRecord
{
    public string slot = "";
    public List<AttachmentKeyRecord> attachments = [];
    public List<ColorKeyRecord> colors = [];
}
