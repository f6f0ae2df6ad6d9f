namespace Engine.Formats;

/// <summary>A typeface with the distance fields of its usual characters; others are made from the outlines on demand.</summary>
public sealed class FontRecord
{
    /// <summary>The name to load it by: "Fonts/Quenlith-Bold".</summary>
    public string path = "";

    /// <summary>The outlines, a TrueType file.</summary>
    public string outlines = "";

    /// <summary>The PNG of the distance fields, in its alpha channel: 0.5 on the outline, more inside.</summary>
    public string texture = "";

    public int textureWidth;
    public int textureHeight;

    /// <summary>The pixels per em that the distance fields were rendered at; all metrics below use these pixels.</summary>
    public float size = 48;

    /// <summary>Pixels from the outline to where a field ends at 0 or 1.</summary>
    public float spread = 8;

    /// <summary>By how much the letters are heavier than the file's outlines, at every edge.</summary>
    public float growth;

    /// <summary>What the letters' corners are rounded with; 0 leaves them as they are in the file.</summary>
    public float cornerRadius;

    public float ascent;

    /// <summary>Below the base line, positive.</summary>
    public float descent;
    public float lineHeight;
    public List<GlyphRecord> glyphs = [];
    public List<KerningRecord> kernings = [];
}
