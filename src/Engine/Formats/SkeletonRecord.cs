namespace Engine.Formats;

/// <summary>A figure of bones: parts hang on slots, skins choose the parts, animations move the bones.</summary>
public sealed class SkeletonRecord
{
    /// <summary>The name to load it by: "Skeletons/heroine".</summary>
    public string path = "";

    /// <summary>Parents stand before their children; the first bone is the root.</summary>
    public List<BoneRecord> bones = [];

    /// <summary>Back to front.</summary>
    public List<SlotRecord> slots = [];

    /// <summary>In order: the first skin serves where another has no part.</summary>
    public List<SkinRecord> skins = [];

    public List<AnimationRecord> animations = [];

    /// <summary>How one animation grows out of the one before.</summary>
    public KeyEase mixEase;
}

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

/// <summary>A place on a bone that shows one attachment at a time.</summary>
public sealed class SlotRecord
{
    public string name = "";
    public string bone = "";

    /// <summary>What it shows in the setup pose; none hides it.</summary>
    public string? attachment;

    /// <summary>Red, green, blue, alpha.</summary>
    public float[] color = [1, 1, 1, 1];
}

/// <summary>A set of parts, by slot and attachment name.</summary>
public sealed class SkinRecord
{
    public string name = "";
    public List<AttachmentRecord> attachments = [];
}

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

    /// <summary>Tells the effect which of its colourings to use; it arrives there as normal.x.</summary>
    public int zone;

    /// <summary>Takes the place of position, rotation and scale.</summary>
    public MeshRecord? mesh;

    /// <summary>Slots that are not drawn while this is shown: legs under a gown.</summary>
    public string[]? hides;

    /// <summary>An animation whose first frame is added to the pose while this is shown: the build of a body.</summary>
    public string? pose;
}

/// <summary>Triangles whose points follow several bones.</summary>
public sealed class MeshRecord
{
    /// <summary>X and y of each point in the setup pose, seen from the skeleton's object.</summary>
    public float[] points = [];

    /// <summary>X and y of each point in the sprite's region, in fractions from its upper left.</summary>
    public float[] texels = [];

    /// <summary>Three points a triangle.</summary>
    public int[] triangles = [];

    public string[] bones = [];

    /// <summary>For each point, how much it follows each of the bones; a point's weights add up to 1.</summary>
    public float[] weights = [];
}

/// <summary>One movement of the figure: what changes on bones and slots over its seconds.</summary>
public sealed class AnimationRecord
{
    public string name = "";

    /// <summary>Seconds.</summary>
    public float duration;

    /// <summary>Earlier animations that play along beneath this one's own keys, each repeating at its own length.</summary>
    public List<string> layers = [];

    public List<BoneTimelineRecord> bones = [];
    public List<SlotTimelineRecord> slots = [];
    public List<DrawOrderKeyRecord> drawOrder = [];
    public List<SkeletonEventRecord> events = [];
}

/// <summary>What one bone adds to its setup pose over time: degrees, units, and factors that multiply.</summary>
public sealed class BoneTimelineRecord
{
    public string bone = "";

    /// <summary>Degrees in x.</summary>
    public List<PoseKeyRecord> rotate = [];
    public List<PoseKeyRecord> translate = [];
    public List<PoseKeyRecord> scale = [];
}

/// <summary>Two numbers at a moment; turns need only the first.</summary>
public sealed class PoseKeyRecord
{
    public float time;
    public float x;
    public float y;

    /// <summary>How the way to the next key runs.</summary>
    public KeyEase ease;
}

/// <summary>How values go from one key to the next.</summary>
public enum KeyEase
{
    Linear = 0,

    /// <summary>Holds until the next key.</summary>
    Stepped = 1,

    /// <summary>Slow at both ends.</summary>
    Smooth = 2,
}

/// <summary>What one slot shows over time, and in which colour.</summary>
public sealed class SlotTimelineRecord
{
    public string slot = "";
    public List<AttachmentKeyRecord> attachments = [];
    public List<ColorKeyRecord> colors = [];
}

/// <summary>From this time on the slot shows another part.</summary>
public sealed class AttachmentKeyRecord
{
    public float time;

    /// <summary>None hides the slot.</summary>
    public string? name;
}

/// <summary>The slot's colour at a moment.</summary>
public sealed class ColorKeyRecord
{
    public float time;
    public float[] color = [1, 1, 1, 1];
    public KeyEase ease;
}

/// <summary>From this time on the slots are drawn in this order, back to front.</summary>
public sealed class DrawOrderKeyRecord
{
    public float time;
    public List<string> slots = [];
}

/// <summary>Tells the game that a moment of the movement has come.</summary>
public sealed class SkeletonEventRecord
{
    public float time;
    public string name = "";
    public int number;
    public string text = "";
}
