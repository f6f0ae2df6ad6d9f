namespace Engine.Formats;

/// <summary>A key that switches a slot's attachment.</summary>
public sealed class AttachmentKeyRecord
{
    public float time;

    /// <summary>Null hides the slot.</summary>
    public string? name;
}
