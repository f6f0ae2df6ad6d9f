namespace Engine.Formats;

/// <summary>Tells the game that a moment of the movement has come.</summary>
public sealed class SkeletonEventRecord
{
    public float time;
    public string name = "";
    public int number;
    public string text = "";
}
