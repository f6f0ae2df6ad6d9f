namespace Engine.Formats;

/// <summary>
/// A sprite placed on a slot's bone by its pivot, or stretched over a mesh. Several of one skin with the same slot and name are
/// shown together, in their order.
/// </summary>
public sealed class AttachmentRecord
{
    public string slot = "";
    public string name = "";

    /// <summary>Resource path of the sprite; an empty one draws nothing.</summary>
    public string sprite = "";

    public float x;
    public float y;
    public float rotation;
    public float scaleX = 1;
    public float scaleY = 1;
    public float[] color = [1, 1, 1, 1];

    /// <summary>Selects one of the effect's colour zones; passed to it as normal.x.</summary>
    public int zone;

    /// <summary>If set, replaces position, rotation and scale.</summary>
    public MeshRecord? mesh;

    /// <summary>Slots that are not drawn while this is shown: legs under a gown.</summary>
    public string[]? hides;

    /// <summary>An animation whose first frame is added to the pose while this is shown: the build of a body.</summary>
    public string? pose;
}
