namespace Engine.Formats;

/// <summary>A set of parts, by slot and attachment name.</summary>
public sealed class SkinRecord
{
    public string name = "";
    public List<AttachmentRecord> attachments = [];
}
