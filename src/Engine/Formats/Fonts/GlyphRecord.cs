namespace Engine.Formats;

/// <summary>One character's texture region and metrics.</summary>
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
