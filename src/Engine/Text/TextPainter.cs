using System.Numerics;
using Engine.Drawing;

namespace Engine.Text;

/// <summary>
/// Builds a text's quads: all shadows, then all outlines, then all faces, so that no letter's outline covers its neighbours. The
/// parameters for the "Text" effect are passed in the vertex normals.
/// </summary>
sealed class TextPainter
{
    /// <summary>What the tag for bold text adds, in fractions of the font size.</summary>
    const float BoldTag = 0.018f;

    /// <summary>One pass over all letters. Lengths are fractions of the font size.</summary>
    readonly record struct Layer(Color Color, float Growth)
    {
        /// <summary>Whether letters use their own tag colours.</summary>
        internal bool IsFace { get; init; }
        internal Vector2 Offset { get; init; }
        internal float Softness { get; init; }

        /// <summary>Growth of the face that an outline leaves open.</summary>
        internal float? Opening { get; init; }
    }

    Mesh mesh = null!;
    Font font = null!;
    Vector2 corner;
    float size;

    /// <summary>Starts a text at an upper left corner.</summary>
    internal void Begin(Mesh mesh, Font font, Vector2 corner, float size)
    {
        this.mesh = mesh;
        this.font = font;
        this.corner = corner;
        this.size = size;
    }

    /// <param name="visible">How many letters are shown.</param>
    internal void Add(Letters letters, List<TextLine> lines, int visible, TextStyle style, Color color)
    {
        if (style.ShadowColor.a > 0)
            Add(letters, lines, visible, new Layer(style.ShadowColor, style.Boldness + style.Outline + style.ShadowGrowth)
            {
                Offset = style.ShadowOffset,
                Softness = style.ShadowSoftness,
            });
        if (style.Outline > 0)
            Add(letters, lines, visible, new Layer(style.OutlineColor, style.Boldness + style.Outline) { Opening = style.Boldness });
        Add(letters, lines, visible, new Layer(color, style.Boldness) { IsFace = true });
    }

    void Add(Letters letters, List<TextLine> lines, int visible, Layer layer)
    {
        foreach (var line in lines)
        {
            var end = Math.Min(line.End, visible);
            AddUnderlines(letters, line.Start, end, layer);
            for (var i = line.Start; i < end; i++)
                if (letters[i] is { glyph.Texture: not null } letter)
                    Add(letter.glyph, new Rect(letter.position + letter.glyph.Bounds.Min, letter.position + letter.glyph.Bounds.Max),
                        letter.glyph.Texels, layer, letter.color, letter.isBold);
        }
    }

    /// <summary>Draws one line below each run of letters that share its colour.</summary>
    void AddUnderlines(Letters letters, int start, int end, Layer layer)
    {
        for (var i = start; i < end; i++)
        {
            if (!letters[i].isUnderlined)
                continue;

            var first = i;
            while (i + 1 < end && letters[i + 1].isUnderlined && ColorOf(letters[i + 1]) == ColorOf(letters[first]))
                i++;
            AddUnderline(letters[first].position, letters[i].position.X + letters[i].advance, layer, ColorOf(letters[first]));
        }

        static Color? ColorOf(in Letter letter) => letter.lineColor ?? letter.color;
    }

    /// <summary>The line is an underscore with its middle stretched.</summary>
    void AddUnderline(Vector2 position, float right, Layer layer, Color? color)
    {
        if (color is { a: 0 } || font.GlyphOf('_') is not { Texture: not null } glyph)
            return;

        var whole = new Rect(position + glyph.Bounds.Min, new Vector2(right + font.Reach, position.Y + glyph.Bounds.Max.Y));
        whole = whole with { Min = whole.Min with { X = position.X - font.Reach } };
        var end = MathF.Min(2 * font.Reach, whole.Width / 2);
        var texelEnd = end / glyph.Bounds.Width * glyph.Texels.Width;
        Span<float> x = [whole.Min.X, whole.Min.X + end, whole.Max.X - end, whole.Max.X];
        Span<float> from = [glyph.Texels.Min.X, glyph.Texels.Min.X + texelEnd, glyph.Texels.Max.X - texelEnd, glyph.Texels.Max.X];
        for (var i = 0; i < 3; i++)
            Add(glyph, new Rect(whole.Min with { X = x[i] }, whole.Max with { X = x[i + 1] }),
                new Rect(glyph.Texels.Min with { X = from[i] }, glyph.Texels.Max with { X = from[i + 1] }), layer, color, false);
    }

    void Add(Glyph glyph, Rect quad, Rect texels, Layer layer, Color? color, bool isBold)
    {
        var boldness = isBold ? BoldTag : 0;
        var min = corner + (quad.Min + layer.Offset) * size;
        var max = corner + (quad.Max + layer.Offset) * size;
        mesh.Use(glyph.Texture);
        mesh.AddQuad(new Rect(min, max), texels, layer.IsFace && color is { } own ? own : layer.Color);
        var normal = new Vector3(FieldOf(layer.Growth + boldness), FieldOf(layer.Softness),
            layer.Opening is { } opening ? 1 + FieldOf(opening + boldness) : 0);
        foreach (ref var vertex in mesh.Vertices[^4..])
            vertex.normal = normal;
    }

    /// <summary>Converts a distance to field values, which fall by 0.5 over the font's reach.</summary>
    float FieldOf(float distance) => distance / font.Reach / 2;
}
