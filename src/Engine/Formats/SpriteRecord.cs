namespace Engine.Formats;

/// <summary>
/// One picture inside an atlas. The region is in texels from the upper left of the texture; everything else is in pixels of the source
/// art, before its transparent margins were trimmed.
/// </summary>
public sealed class SpriteRecord
{
    /// <summary>The name to load it by, without extension: "Pieces/star".</summary>
    public string path = "";

    public int x;
    public int y;
    public int width;
    public int height;

    /// <summary>Size of the whole picture.</summary>
    public float fullWidth;
    public float fullHeight;

    /// <summary>Where the region's left and upper edges lie in the whole picture.</summary>
    public float left;
    public float top;

    /// <summary>The pivot, in fractions of the whole picture from its lower left.</summary>
    public float pivotX = 0.5f;
    public float pivotY = 0.5f;

    /// <summary>The nine-slice border: left, bottom, right, top.</summary>
    public float[]? border;

    public float pixelsPerUnit = 1;
}
