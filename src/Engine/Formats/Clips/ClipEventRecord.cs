namespace Engine.Formats;

/// <summary>Calls a method of the animated object's components.</summary>
public sealed class ClipEventRecord
{
    public float time;
    public string method = "";
    public string? text;
    public float number;
}
