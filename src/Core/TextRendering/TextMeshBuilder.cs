/*
 * Serves one rebuild of a label: Build first turns the wrapped lines into placed characters, then
 * writes the same list once per layer, the rearmost layer first. The mesh must be empty at the
 * start, because a quad's slot number is derived from the vertices already there. Slots count on
 * through the layers, so each layer is padded to the same number of quads.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Text;

namespace Modules.TextRendering;

/// <summary>
/// Fills a label's mesh with glyph quads in layers: the shadow, eight outline copies, the faces. Every layer has one slot for each
/// character, spaces included. A vertex normal holds its direction from the quad's centre and the number of the slot.
/// </summary>
sealed class TextMeshBuilder(TextLabel label, Font font, TextLabelInfo info, Mesh mesh, Vector2 rectSize)
{
    const float OutlineDepth = 1;
    const float ShadowDepth = 2;
    /// <summary>
    /// Widens each quad by half a pixel on every side. It also keeps the corners apart from the
    /// centre for a glyph without extent, where normalizing a zero vector would give NaN.
    /// </summary>
    const float QuadMargin = 0.5f;
    const int CornersPerQuad = 4;

    static readonly Vector2[] outlineDirections = [new(1, 0), new(0, 1), new(-1, 0), new(0, -1), new(1, 1), new(1, -1), new(-1, 1), new(-1, -1)];

    /// <summary>Half the rectangle that the text is aligned in; without one it is aligned to the origin.</summary>
    Vector2 HalfBox => label.RectBind == RectBindMode.FitIn ? rectSize / 2 : Vector2.Zero;

    internal void Build()
    {
        var characters = PlaceCharacters();
        if (label.HasShadow)
            AddLayer(characters, new Vector3(label.ShadowOffset, ShadowDepth), label.ShadowColor);
        if (label.HasOutline)
            foreach (var direction in outlineDirections)
                AddLayer(characters, new Vector3(direction * label.OutlineSize, OutlineDepth), label.OutlineColor);
        AddLayer(characters, Vector3.Zero, layerColor: null);
    }

    List<Character> PlaceCharacters()
    {
        var characters = new List<Character>();
        var firstBaseline = FirstBaseline();
        foreach (var (lineIndex, line) in info.Strings.Index())
        {
            var pen = new Vector2(LineOffset(info.Length[lineIndex]), firstBaseline - lineIndex * label.LineAdvance);
            foreach (var (index, letter) in line.Index())
            {
                // Characters without an entry get the label's colour at full alpha, since the
                // material applies the alpha.
                var color = info.Attributes.TryGetValue(new(lineIndex, index), out var tagged) ? tagged.color : label.solidColor;
                if (letter != ' ' && font.GlyphOf(letter) is { Texture: not null } glyph)
                    characters.Add(new Character(glyph, pen, color));
                // Spaces and glyphs without a texture add no character but still move the pen.
                pen.X += label.AdvanceOf(letter);
            }
        }

        return characters;
    }

    float FirstBaseline()
    {
        // With three lines, an advance of 30 and a first line height of 20, centring gives (60 -
        // 20) / 2 = 20: the text then reaches from 40 above the origin down to its last baseline
        // at -40.
        var heightOfLaterLines = (info.Strings.Count - 1) * label.LineAdvance;
        return label.Vertical switch
        {
            VerticalAlignment.Center => (heightOfLaterLines - label.FirstLineHeight) / 2,
            VerticalAlignment.Top => HalfBox.Y - label.FirstLineHeight,
            VerticalAlignment.Bottom => heightOfLaterLines - rectSize.Y / 2,
            _ => throw new InvalidOperationException($"Unknown vertical alignment: {label.Vertical}"),
        };
    }

    float LineOffset(float lineWidth) => label.Horizontal switch
    {
        HorizontalAlignment.Center => -lineWidth / 2,
        HorizontalAlignment.Left => -HalfBox.X,
        HorizontalAlignment.Right => HalfBox.X - lineWidth,
        _ => throw new InvalidOperationException($"Unknown horizontal alignment: {label.Horizontal}"),
    };

    void AddLayer(List<Character> characters, Vector3 offset, Color? layerColor)
    {
        foreach (var character in characters)
            AddGlyph(character, offset, layerColor ?? character.Color);
        // Blank quads without area stand in for the characters not drawn. With 5 characters of
        // which 4 are drawn, one blank makes the second layer start at slot 5.
        for (var blanks = info.TotalCount - characters.Count; blanks > 0; blanks--)
            AddQuad([default, default, default, default]);
    }

    void AddGlyph(Character character, Vector3 offset, Color color)
    {
        var (glyph, pen, _) = character;
        var min = pen + glyph.Bounds.Min * label.FontSize - new Vector2(QuadMargin);
        var max = pen + glyph.Bounds.Max * label.FontSize + new Vector2(QuadMargin);
        var texels = glyph.Texels;
        var slot = mesh.VertexCount / CornersPerQuad;
        mesh.Use(glyph.Texture);
        // Texel rows run downward while y runs upward, so the upper corners take the smaller texel
        // row.
        AddQuad(
        [
            Corner(new Vector2(min.X, max.Y), texels.Min),
            Corner(max, new Vector2(texels.Max.X, texels.Min.Y)),
            Corner(new Vector2(max.X, min.Y), texels.Max),
            Corner(min, new Vector2(texels.Min.X, texels.Max.Y)),
        ]);

        // The direction comes from the unshifted rectangle, so it is the same in each layer; only
        // the position takes the layer's offset.
        Vertex Corner(Vector2 point, Vector2 texel) =>
            new(new Vector3(point, 0) + offset, texel, color, new Vector3(Vector2.Normalize(point - (min + max) / 2), slot));
    }

    void AddQuad(ReadOnlySpan<Vertex> corners)
    {
        var first = mesh.VertexCount;
        foreach (var corner in corners)
            mesh.AddVertex(corner);
        mesh.AddTriangle(first, first + 1, first + 2);
        mesh.AddTriangle(first, first + 2, first + 3);
    }

    readonly record struct Character(Glyph Glyph, Vector2 Pen, Color Color);
}
