namespace Engine.Formats;

/// <summary>A skinned mesh: triangles whose vertices are weighted to bones.</summary>
public sealed class MeshRecord
{
    /// <summary>X and y of each point in the setup pose, seen from the skeleton's object.</summary>
    public float[] points = [];

    /// <summary>X and y of each point in the sprite's region, in fractions from its upper left.</summary>
    public float[] texels = [];

    /// <summary>Three vertex indices per triangle.</summary>
    public int[] triangles = [];

    public string[] bones = [];

    /// <summary>The bone weights of each vertex, which add up to 1.</summary>
    public float[] weights = [];
}
