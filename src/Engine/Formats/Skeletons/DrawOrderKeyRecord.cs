namespace Engine.Formats;

/// <summary>From this time on the slots are drawn in this order, back to front.</summary>
public sealed class DrawOrderKeyRecord
{
    public float time;
    public List<string> slots = [];
}
