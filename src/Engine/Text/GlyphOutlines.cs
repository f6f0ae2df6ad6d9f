using StbTrueTypeSharp;

namespace Engine.Text;

/// <summary>
/// The outlines of a TrueType font, measured in pixels at one size an em, and the distance fields made of them.
/// Not to be used by two threads at once.
/// </summary>
public sealed unsafe class GlyphOutlines
{
    const byte OnOutline = 128;

    readonly StbTrueType.stbtt_fontinfo font;
    readonly float scale;
    readonly int spread;

    public float Ascent { get; }

    /// <summary>Below the base line, positive.</summary>
    public float Descent { get; }
    public float LineHeight { get; }

    /// <param name="spread">Pixels from the outline to where a field ends.</param>
    public GlyphOutlines(byte[] trueType, float size, int spread)
    {
        font = StbTrueType.CreateFont(trueType, 0) ?? throw new InvalidDataException("not a TrueType font");
        scale = StbTrueType.stbtt_ScaleForMappingEmToPixels(font, size);
        this.spread = spread;

        int ascent, descent, gap;
        StbTrueType.stbtt_GetFontVMetrics(font, &ascent, &descent, &gap);
        (Ascent, Descent, LineHeight) = (ascent * scale, -descent * scale, (ascent - descent + gap) * scale);
    }

    public bool Has(int codepoint) => StbTrueType.stbtt_FindGlyphIndex(font, codepoint) != 0;

    public float Advance(int codepoint)
    {
        int advance, bearing;
        StbTrueType.stbtt_GetCodepointHMetrics(font, codepoint, &advance, &bearing);
        return advance * scale;
    }

    /// <summary>What the second character moves after the first, mostly to the left.</summary>
    public float Kerning(int first, int second) => StbTrueType.stbtt_GetCodepointKernAdvance(font, first, second) * scale;

    /// <summary>The character's distance field, or none for a blank.</summary>
    public GlyphField? Field(int codepoint)
    {
        int width, height, left, top;
        var distances = StbTrueType.stbtt_GetCodepointSDF(font, scale, codepoint, spread, OnOutline, (float)OnOutline / spread, &width, &height, &left, &top);
        if (distances == null)
            return null;

        var field = new GlyphField(width, height, left, -top, new ReadOnlySpan<byte>(distances, width * height).ToArray());
        StbTrueType.stbtt_FreeSDF(distances, null);
        return field;
    }
}
