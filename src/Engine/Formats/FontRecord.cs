namespace Engine.Formats;

/// <summary>A typeface with the distance fields of its usual characters; others are made from the outlines on demand.</summary>
public sealed class FontRecord
{
    /// <summary>The name to load it by: "Fonts/Inter-Bold".</summary>
    public string path = "";

    /// <summary>The outlines, a TrueType file.</summary>
    public string outlines = "";

    /// <summary>The PNG of the distance fields, in its alpha channel: 0.5 on the outline, more inside.</summary>
    public string texture = "";

    public int textureWidth;
    public int textureHeight;

    /// <summary>Pixels an em that the fields were made at; everything below is in these pixels.</summary>
    public float size = 48;

    /// <summary>Pixels from the outline to where a field ends at 0 or 1.</summary>
    public float spread = 8;

    public float ascent;

    /// <summary>Below the base line, positive.</summary>
    public float descent;
    public float lineHeight;
    public List<GlyphRecord> glyphs = [];
    public List<KerningRecord> kernings = [];
}

/// <summary>One character: its place in the texture and beside the pen.</summary>
public sealed class GlyphRecord
{
    public int codepoint;

    /// <summary>The field in texels from the upper left; empty for blanks.</summary>
    public int x;
    public int y;
    public int width;
    public int height;

    /// <summary>From the pen on the base line to the field's upper left, y up.</summary>
    public float left;
    public float top;
    public float advance;
}

/// <summary>How much nearer or farther than usual the second character stands behind the first.</summary>
public sealed class KerningRecord
{
    public int first;
    public int second;
    public float offset;
}
