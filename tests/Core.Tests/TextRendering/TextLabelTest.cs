/*
 * Checks text labels from the splitting of tags to the vertices of the finished mesh. AddLabel
 * makes a label with the grid font from BuildFont, whose even widths let line breaks and positions
 * be worked out by counting characters. Tests set properties, call Wrap directly or let Step
 * rebuild the mesh, and read the result through Quads, one corner per character slot. Mesh,
 * material and rectangle are separate results, so some tests check that one changes while another
 * doesn't.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Formats;
using Engine.Interface;
using Engine.Text;
using Modules.TextRendering;

namespace Core.Tests.TextRendering;

/// <summary>In a font whose characters are all 10 wide, with an ascent of 8 and lines 10 apart.</summary>
public class TextLabelTest : GameTest
{
    readonly Font font = BuildFont();

    /// <summary>
    /// Unknown tags are dropped with a warning each, and names are case-sensitive, so u, /u and B
    /// make three. An empty tag vanishes without one. Closing tags needn't match an opening one,
    /// parameters are trimmed but empty ones kept, and a bracket pair broken by a line feed remains
    /// text.
    /// </summary>
    [Theory]
    [InlineData("Hello <color=#FF0000>red</color> world", "Words:Hello |ColorStart:#FF0000|Words:red|ColorEnd:|Words: world", 0)]
    [InlineData("<b>a<>b</i>", "BoldStart:|Words:a|Words:b|ItalicEnd:", 0)]
    [InlineData("x <u>y</u><B>", "Words:x |Words:y", 3)]
    [InlineData("<color= red , ,x>", "ColorStart:red;;x", 0)]
    [InlineData("a <b\n> c", "Words:a <b\n> c", 0)]
    [InlineData("", "", 0)]
    public void TextsSplitIntoWordsAndTags(string text, string tokens, int warnings)
    {
        Assert.Equal(tokens, string.Join('|', TextTagParser.Tokenize(text).Select(token => $"{token.Type}:{string.Join(';', token.Parameters)}")));
        Assert.Equal(warnings, log.Texts(LogLevel.Warning).Length);
    }

    /// <summary>
    /// Width 70 holds exactly the seven characters of "one two", and 0 means no limit. With
    /// breakDigits set, "10 000" moves to the next line whole; without it the line may break
    /// between the groups. A height of 20 ends the text after three lines. A width below one
    /// character still makes progress, one character a line with empty lines between. Tags count as
    /// text unless rich text is on.
    /// </summary>
    [Theory]
    [InlineData("one two three\nfour", 0, 0, true, "one two three|four")]
    [InlineData("one two three", 70, 0, true, "one two|three")]
    [InlineData("Level 10 000", 90, 0, true, "Level|10 000")]
    [InlineData("Level 10 000", 90, 0, false, "Level 10|000")]
    [InlineData("abcdefgh", 30, 0, true, "abc|def|gh")]
    [InlineData("a b c d e", 15, 20, true, "a|b|c")]
    [InlineData("ab c", 5, 0, true, "|a|b||c")]
    [InlineData("<b>a", 0, 0, true, "<b>a")]
    public void TextsWrap(string text, int width, int height, bool breakDigits, string lines)
    {
        var label = AddLabel(text);
        label.MaxWidth = width;
        label.MaxHeight = height;
        label.BreakDigits = breakDigits;

        var info = label.Wrap()!;

        Assert.Equal(lines, string.Join('|', info.Strings));
        Assert.Equal(info.Strings.Select(line => line.Length * 10f), info.Length);
    }

    [Fact]
    public void ColoursLandOnTheirCharactersOnEveryLine()
    {
        var label = AddLabel("ab c<color=#f00>d<color=#00f>e</color></color>f\n<color=#f00>g</color>");
        label.IsRichText = true;
        label.MaxWidth = 50;
        Step();

        // The width of 50 breaks at the space, which gets no slot, so there are seven quads for
        // nine characters and the colours must not shift with the lost one. The inner colour ends
        // before the outer, leaving f black.
        Assert.Equal([Color.Black, Color.Black, Color.Black, Color.Red, Color.Blue, Color.Black, Color.Red], Quads(label).Select(quad => quad.color));
    }

    [Fact]
    public void ShadowsComeFirstThenOutlinesThenFacesAndSpacesLeaveEmptySlots()
    {
        var label = AddLabel("a b");
        label.Effect = TextEffect.OutlineAndShadow;
        Step();

        var quads = Quads(label);
        // Three characters in ten copies, one shadow, eight outlines and one face, make 30 slots
        // of 4 vertices and 6 indices.
        Assert.Equal((120, 180), (label.Renderer.Mesh!.VertexCount, label.Renderer.Mesh.IndexCount));
        // Depth is 2 for the shadow, 1 for outlines and 0 for faces, and the normal's z holds the
        // slot number. Slot 2 is empty: the space's slot is left at the end of its group of three,
        // not between a and b.
        Assert.Equal([(2, 0), (2, 1), (0, 0), (1, 3), (1, 25), (0, 27), (0, 28)],
            new[] { 0, 1, 2, 3, 25, 27, 28 }.Select(slot => ((int)quads[slot].position.Z, (int)quads[slot].normal.Z)));
        // The pen still advances over the space, so b stands two widths from a.
        Assert.Equal(new Vector3(20, 0, 0), quads[28].position - quads[27].position);
        Assert.Equal(new Vector3(3, -3, 2), quads[0].position - quads[27].position);
    }

    /// <summary>
    /// The text is 20 wide and 18 high, an ascent of 8 plus one line of 10. Centred, it starts at
    /// -10 with its baseline at 9 - 8 = 1. Fitted into the rectangle of 100 by 60, left and top
    /// give -50 and 30 - 8 = 22, and right gives 50 - 20 = 30.
    /// </summary>
    [Theory]
    [InlineData(HorizontalAlignment.Center, VerticalAlignment.Center, RectBindMode.None, -10, 1)]
    [InlineData(HorizontalAlignment.Left, VerticalAlignment.Top, RectBindMode.None, 0, -8)]
    [InlineData(HorizontalAlignment.Right, VerticalAlignment.Bottom, RectBindMode.None, -20, -20)]
    [InlineData(HorizontalAlignment.Left, VerticalAlignment.Top, RectBindMode.FitIn, -50, 22)]
    [InlineData(HorizontalAlignment.Right, VerticalAlignment.Bottom, RectBindMode.FitIn, 30, -20)]
    public void AlignmentPlacesTheFirstPen(HorizontalAlignment horizontal, VerticalAlignment vertical, RectBindMode bind, float x, float y)
    {
        var label = AddLabel("ab\nc");
        label.Add<RectTransform>().Size = new Vector2(100, 60);
        label.Horizontal = horizontal;
        label.Vertical = vertical;
        label.RectBind = bind;
        Step();

        // The quad reaches half a unit beyond the glyph, whose top is 8 above the pen.
        Assert.Equal(new Vector3(x - 0.5f, y + 8.5f, 0), Quads(label)[0].position);
    }

    [Fact]
    public void AFadingLabelRebuildsNoMeshAndLeavesTheOthersOpaque()
    {
        var fading = AddLabel("a");
        var other = AddLabel("b");
        Step();
        var rebuilds = 0;
        fading.Rebuilt += (_, _) => rebuilds++;
        // Labels with the same look share one material, so a fade must not write its alpha into
        // the shared one.
        Assert.Same(other.Renderer.Material, fading.Renderer.Material);

        fading.OutlineColor = Color.Blue;
        // This label was given no effect, and its outline colour alone asks for no rebuild.
        Assert.False(fading.Dirty);
        fading.DOFade(0.5f, 0.1f);
        Pass(0.2f);
        Assert.Equal(0.5f, fading.Renderer.Material!.Values.GetFloat(TextLabel.AlphaColor));
        Assert.False(other.Renderer.Material!.Values.Has(TextLabel.AlphaColor));

        // An opaque colour ends the need for an own material, and the label returns to the shared
        // one.
        fading.Color = Color.Black;
        Step();
        Assert.Same(other.Renderer.Material, fading.Renderer.Material);
        Assert.Equal(0, rebuilds);
    }

    [Fact]
    public void TheTextFollowsItsRectangleOrTheRectangleItsText()
    {
        var label = AddLabel("one two");
        label.RectBind = RectBindMode.FitIn;
        // Without a rectangle the mode is refused: an error is logged and the property keeps its
        // old value.
        Assert.Equal(RectBindMode.None, label.RectBind);
        Assert.Single(log.Texts(LogLevel.Error));

        var rectangle = label.Add<RectTransform>();
        label.RectBind = RectBindMode.FitIn;
        Step();
        rectangle.Size = new Vector2(40.9f, 100);
        Step();
        // Only four characters fit into 40.9, so the text breaks into two lines of three: 30 wide
        // and 8 + 10 high.
        Assert.Equal(new Vector2(30, 18), label.Size);

        label.RectBind = RectBindMode.DriveSize;
        label.DOText("one two three", 0.1f);
        Pass(0.2f);
        // In this mode the label owns the size, so a value set from outside is overwritten by 13
        // characters times 10 and a single line's 8.
        rectangle.Size = Vector2.One;
        Step();
        Assert.Equal(new Vector2(130, 8), rectangle.Size);
    }

    static Font BuildFont()
    {
        var record = new FontRecord { path = "Fonts/Grid", size = 10, ascent = 8, descent = 2, lineHeight = 12 };
        // The 95 printable ASCII characters from the space on, and the line feed.
        foreach (var codepoint in Enumerable.Range(' ', 95).Append('\n'))
            record.glyphs.Add(new GlyphRecord { codepoint = codepoint, width = 10, height = 8, top = 8, advance = 10 });
        return new Font(record, new Texture(new Picture(16, 16)), () => []);
    }

    /// <summary>The upper left corner of each slot.</summary>
    static Vertex[] Quads(TextLabel label) => [.. label.Renderer.Mesh!.Vertices.ToArray().Chunk(4).Select(corners => corners[0])];

    TextLabel AddLabel(string text)
    {
        var label = new SceneObject("label").Add<TextLabel>();
        label.Font = font;
        // Equal to the font's own size, so glyph measures apply unscaled.
        label.FontSize = 10;
        label.Text = text;
        return label;
    }
}
