namespace Engine.Formats;

/// <summary>The slot's colour at a moment.</summary>
public sealed class ColorKeyRecord
{
    public float time;
    public float[] color = [1, 1, 1, 1];
    public KeyEase ease;
}
