namespace Engine.Formats;

/// <summary>A key of a slot's colour.</summary>
public sealed class ColorKeyRecord
{
    public float time;
    public float[] color = [1, 1, 1, 1];
    public KeyEase ease;
}
