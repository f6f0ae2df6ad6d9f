namespace Engine.Formats;

/// <summary>One texture with the sprites cut from it. A large picture stands alone, as an atlas of one sprite.</summary>
public sealed class AtlasRecord
{
    /// <summary>The PNG beside this record, colours not multiplied by alpha.</summary>
    public string texture = "";

    public int width;
    public int height;

    /// <summary>Texels that one sprite pixel takes: 2 where pictures are packed at double sharpness.</summary>
    public float density = 1;

    /// <summary>Repeats beyond its edges instead of holding the last texel.</summary>
    public bool repeats;

    /// <summary>Any frame may need it, so a window never evicts it.</summary>
    public bool staysLoaded;

    public List<SpriteRecord> sprites = [];
}
