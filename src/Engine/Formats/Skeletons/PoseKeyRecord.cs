namespace Engine.Formats;

/// <summary>Two numbers at a moment; turns need only the first.</summary>
public sealed class PoseKeyRecord
{
    public float time;
    public float x;
    public float y;

    /// <summary>How the way to the next key runs.</summary>
    public KeyEase ease;
}
