namespace Content.Pictures;

/// <summary>A picture's import settings, in a file beside it: "star.json" for "star.svg". Lengths are in the picture's own pixels.</summary>
public class PictureSettings
{
    /// <summary>The pivot, in fractions from the lower left.</summary>
    public float[]? pivot;

    /// <summary>The nine-slice border: left, bottom, right, top.</summary>
    public float[]? border;

    public float? pixelsPerUnit;

    /// <summary>Whether it repeats beyond its edges, which takes a texture of its own.</summary>
    public bool? repeats;

    /// <summary>Whether it is cut into the tiles of a surface, see <see cref="TileSheet"/>.</summary>
    public bool? sheet;

    /// <summary>Whether it has a texture of its own, however small, and so takes memory only while it is shown itself.</summary>
    public bool? alone;

    /// <summary>Whether its texture stays in memory once it is loaded. For a shared atlas only the folder's setting counts.</summary>
    public bool? staysLoaded;
}
