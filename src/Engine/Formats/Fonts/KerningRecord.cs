namespace Engine.Formats;

/// <summary>How much nearer or farther than usual the second character stands behind the first.</summary>
public sealed class KerningRecord
{
    public int first;
    public int second;
    public float offset;
}
