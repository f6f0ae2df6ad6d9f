namespace Engine.Formats;

/// <summary>The adjustment of the advance between two characters.</summary>
public sealed class KerningRecord
{
    public int first;
    public int second;
    public float offset;
}
