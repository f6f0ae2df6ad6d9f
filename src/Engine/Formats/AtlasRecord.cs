namespace Engine.Formats;

/// <summary>One texture with the sprites cut from it. A large picture stands alone, as an atlas of one sprite.</summary>
public sealed class AtlasRecord
{
    /// <summary>The PNG beside this record, colours not multiplied by alpha.</summary>
    public string texture = "";

    public int width;
    public int height;

    /// <summary>Texels per sprite pixel: 2 for pictures packed at double resolution.</summary>
    public float density = 1;

    /// <summary>Whether the texture wraps instead of clamping at its edges.</summary>
    public bool repeats;

    /// <summary>Any frame may need it, so a window never evicts it.</summary>
    public bool staysLoaded;

    public List<SpriteRecord> sprites = [];
}
