namespace Engine.Formats;

/// <summary>A key of a bone timeline. Rotations use only x.</summary>
public sealed class PoseKeyRecord
{
    public float time;
    public float x;
    public float y;

    /// <summary>The interpolation towards the next key.</summary>
    public KeyEase ease;
}
