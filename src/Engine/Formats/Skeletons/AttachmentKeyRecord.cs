namespace Engine.Formats;

/// <summary>From this time on the slot shows another part.</summary>
public sealed class AttachmentKeyRecord
{
    public float time;

    /// <summary>Null hides the slot.</summary>
    public string? name;
}
