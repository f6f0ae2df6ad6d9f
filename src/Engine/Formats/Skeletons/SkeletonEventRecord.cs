namespace Engine.Formats;

/// <summary>An event raised at a time of an animation.</summary>
public sealed class SkeletonEventRecord
{
    public float time;
    public string name = "";
    public int number;
    public string text = "";
}
