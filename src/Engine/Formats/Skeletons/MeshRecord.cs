namespace Engine.Formats;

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
