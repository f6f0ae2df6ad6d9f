namespace Engine.Formats;

/// <summary>An attachment point on a bone, which shows one attachment at a time.</summary>
public sealed class SlotRecord
{
    public string name = "";
    public string bone = "";

    /// <summary>What it shows in the setup pose; null hides it.</summary>
    public string? attachment;

    /// <summary>Red, green, blue, alpha.</summary>
    public float[] color = [1, 1, 1, 1];
}
