namespace Engine.Formats;

/// <summary>A bone in its setup pose, relative to its parent: units, degrees counter-clockwise, factors.</summary>
public sealed class BoneRecord
{
    public string name = "";
    public string? parent;
    public float x;
    public float y;
    public float rotation;
    public float scaleX = 1;
    public float scaleY = 1;
}
