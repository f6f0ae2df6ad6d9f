namespace Engine.Formats;

/// <summary>A set of attachments, by slot and name.</summary>
public sealed class SkinRecord
{
    public string name = "";
    public List<AttachmentRecord> attachments = [];
}
