using System.Numerics;
using StbTrueTypeSharp;

namespace Engine.Text;

/// <summary>
/// Reads a TrueType font's outlines and metrics at one pixel size, and generates distance fields of its rounded letters. Not
/// thread-safe.
/// </summary>
public sealed unsafe class GlyphOutlines
{
    readonly StbTrueType.stbtt_fontinfo font;
    readonly float scale;
    readonly int spread;
    readonly GlyphRounding rounding;

    public float Ascent { get; }

    /// <summary>Below the base line, positive.</summary>
    public float Descent { get; }
    public float LineHeight { get; }

    /// <param name="spread">Pixels from the outline to where a field ends.</param>
    public GlyphOutlines(byte[] trueType, float size, int spread, GlyphRounding rounding = default)
    {
        font = StbTrueType.CreateFont(trueType, 0) ?? throw new InvalidDataException("The font data is not a TrueType font.");
        scale = StbTrueType.stbtt_ScaleForMappingEmToPixels(font, size);
        this.spread = spread;
        this.rounding = rounding;

        int ascent, descent, gap;
        StbTrueType.stbtt_GetFontVMetrics(font, &ascent, &descent, &gap);
        Ascent = ascent * scale;
        Descent = -descent * scale;
        LineHeight = (ascent - descent + gap) * scale;
    }

    public bool Has(int codepoint) => StbTrueType.stbtt_FindGlyphIndex(font, codepoint) != 0;

    public float Advance(int codepoint)
    {
        int advance, bearing;
        StbTrueType.stbtt_GetCodepointHMetrics(font, codepoint, &advance, &bearing);
        return advance * scale;
    }

    /// <summary>The kerning between two characters, usually negative.</summary>
    public float Kerning(int first, int second) => StbTrueType.stbtt_GetCodepointKernAdvance(font, first, second) * scale;

    /// <summary>The character's distance field, or null for a blank.</summary>
    public GlyphField? Field(int codepoint)
    {
        var contours = rounding.Apply(Contours(codepoint));
        return contours.Count == 0 ? null : new GlyphShape(contours, spread).Measure();
    }

    List<GlyphLine> Contours(int codepoint)
    {
        StbTrueType.stbtt_vertex* vertices;
        var count = StbTrueType.stbtt_GetCodepointShape(font, codepoint, &vertices);
        var lines = new List<GlyphLine>();
        var pen = Vector2.Zero;
        for (var i = 0; i < count; i++)
        {
            var to = new Vector2(vertices[i].x, vertices[i].y) * scale;
            if (vertices[i].type == StbTrueType.STBTT_vline)
                lines.Add(new GlyphLine(pen, to));
            else if (vertices[i].type == StbTrueType.STBTT_vcurve)
                AddCurve(lines, pen, new Vector2(vertices[i].cx, vertices[i].cy) * scale, to);
            pen = to;
        }
        StbTrueType.stbtt_FreeShape(font, vertices);
        return lines;
    }

    /// <summary>Flattens a quadratic curve into lines, to within a fiftieth of a pixel.</summary>
    static void AddCurve(List<GlyphLine> lines, Vector2 from, Vector2 control, Vector2 to)
    {
        var pieces = (int)MathF.Ceiling(MathF.Sqrt((from - 2 * control + to).Length() * 12.5f));
        var pen = from;
        for (var i = 1; i <= pieces; i++)
        {
            var part = (float)i / pieces;
            var next = Vector2.Lerp(Vector2.Lerp(from, control, part), Vector2.Lerp(control, to, part), part);
            lines.Add(new GlyphLine(pen, next));
            pen = next;
        }
    }
}
