/*
 * Checks how a Label measures, places, colours and shrinks its text. The tests lean on the grid
 * font of TextTest, where sizes follow from counting characters, and read the result from the
 * label's Shape. Corners takes one vertex per rectangle, and Pens turns these into the x where
 * each visible character begins. Blanks have no rectangle, so they are missing from both.
 */
using Engine.Drawing;
using Engine.Text;

namespace Engine.Tests.Text;

public class LabelTest : TextTest
{
    [Fact]
    public void SizesAreRightAsSoonAsTheyAreRead()
    {
        var label = AddLabel("one two three");
        Assert.Equal((130, 20), (label.PreferredWidth, label.PreferredHeight));
        // At 70 only "one two" fits the first line, so there are two lines: 20 + 24.
        Assert.Equal(44, label.PreferredHeightAt(70), 0.001f);
        Assert.Equal(20, label.PreferredHeightAt(label.PreferredWidth));

        // 110 needs two lines, and 70 is the narrowest width that still gets by with two.
        Assert.Equal(70, label.BalancedWidthAt(110));

        label.Margins = new Border(5, 1, 5, 2);
        // The margins take 10 of the width and 3 of the height, so the text is balanced within 110
        // and gets its 10 back.
        Assert.Equal(80, label.BalancedWidthAt(120));
        Assert.Equal((140, 23), (label.PreferredWidth, label.PreferredHeightAt(140)));
        label.Text = "one\ntwo";
        Assert.Equal((40, 47), (label.PreferredWidth, label.PreferredHeight));
        label.Wraps = false;
        label.LineSpacing = 0.5f;
        label.CharacterSpacing = 0.1f;
        // Character spacing is a share of the size and lies only between characters: 30 + 2 * 2 +
        // 10 = 44. Line spacing adds 0.5 * 20 to the 47. Without wrapping, the width of 10 changes
        // nothing.
        Assert.Equal((44, 57), (label.PreferredWidth, label.PreferredHeightAt(10)));
    }

    [Theory]
    [InlineData(TextAlignment.Left | TextAlignment.Top, -100, 50)]
    [InlineData(TextAlignment.Right | TextAlignment.Bottom, 70, -30)]
    [InlineData(TextAlignment.Center, -15, 10)]
    [InlineData(TextAlignment.Baseline, -15, 16)]
    [InlineData(TextAlignment.Justified, -100, 10)]
    public void TheTextStandsWhereItsAlignmentSays(TextAlignment alignment, float left, float top)
    {
        var label = AddLabel("one");
        label.Alignment = alignment;

        // The ink begins at the pen, and ends a tenth of the size below the ascent.
        var bounds = label.Shape.Bounds.Grow(-2);
        Assert.Equal((left, top - 2), (bounds.Min.X, bounds.Max.Y));
    }

    [Fact]
    public void WrappedLinesAreStretchedToTheWidth()
    {
        var label = AddLabel("a b cd e f", 65);
        label.Alignment = TextAlignment.Justified;
        // The first line "a b cd" is 60 wide, so each of its two blanks grows by 2.5. The last
        // line keeps its blanks, and only Flush stretches that one too.
        Assert.Equal([-32.5f, -10, 12.5f, 22.5f, -32.5f, -12.5f], Pens(label));
        label.Alignment = TextAlignment.Flush;
        Assert.Equal([-32.5f, -10, 12.5f, 22.5f, -32.5f, 22.5f], Pens(label));
    }

    [Fact]
    public void WhatIsTypedDoesNotMoveWhatStandsThere()
    {
        var label = AddLabel("<color=#ff0000>one</color> <b>two</b> three", 70);
        var whole = Pens(label);
        Assert.Equal(13, label.CharacterCount);
        Assert.Equal('t', label.CharacterAt(4));

        // Nine characters are "one two t", seven of them with ink. The t must already stand on the
        // second line, because lines are broken for the whole text.
        label.VisibleCharacters = 9;
        Assert.Equal(whole[..7], Pens(label)[..7]);
        Assert.Equal(7, Pens(label).Length);
        label.VisibleCharacters = 0;
        Assert.Equal(0, label.Shape.VertexCount);
    }

    [Fact]
    public void TagsColourFacesAndLines()
    {
        var label = AddLabel("a<color=#ff0000>b<u color=#0000ff>c</u></color>d");
        label.Color = Color.Black.WithAlpha(0.5f);

        // The line below comes first, in three pieces.
        Color[] expected = [Color.Blue, Color.Blue, Color.Blue, Color.Black, Color.Red, Color.Red, Color.Black];
        Assert.Equal(expected, Corners(label).Select(vertex => vertex.color));
        label.HasTags = false;
        // With tags off, their letters are shown as they are written, one rectangle for each
        // character that isn't blank.
        Assert.Equal(label.Text.Length - label.Text.Count(character => character == ' '), Corners(label).Length);
    }

    [Fact]
    public void OutlinesAndShadowsLieBelowAllFacesAndFollowTheirStyle()
    {
        var style = new TextStyle { Outline = 0.05f, OutlineColor = Color.Blue, ShadowColor = Color.Red };
        var label = AddLabel("ab");
        label.Style = style;
        // All shadows come first, then all outlines, then the faces, so that no character's shadow
        // falls on its neighbour's face.
        Assert.Equal([Color.Red, Color.Red, Color.Blue, Color.Blue, Color.White, Color.White], Corners(label).Select(vertex => vertex.color));

        // The label isn't told of these changes to its style and must notice them itself. A clear
        // shadow gets no rectangles.
        style.OutlineColor = Color.Green;
        style.ShadowColor = Color.Clear;
        label.Color = Color.Yellow;
        Assert.Equal([Color.Green, Color.Green, Color.Yellow, Color.Yellow], Corners(label).Select(vertex => vertex.color));
    }

    [Fact]
    public void ATextTooLargeShrinksUntilItFits()
    {
        var label = AddLabel("one two", 50);
        label.SmallestSize = 4;
        // Broken into two lines the text fits at full size, so nothing shrinks.
        Assert.Equal(10, Pens(label)[1] - Pens(label)[0]);
        label.Text = "wonderful";
        // A single word is shrunk rather than broken: nine characters in 50 leave at most 50 / 9
        // for each. Only differences of pens are compared, as Pens takes off the glyph's border
        // for size 20.
        Assert.InRange(Pens(label)[1] - Pens(label)[0], 50 / 9f - 0.2f, 50 / 9f);
        label.SmallestSize = 18;
        // The smallest size wins over the fit: 18 / 2 = 9 for each character, though the word is
        // then wider than the label.
        Assert.Equal(9, Pens(label)[1] - Pens(label)[0], 0.001f);
    }

    [Fact]
    public void ChangingNumbersLeaveNothingToCollect()
    {
        var labels = Enumerable.Range(0, 100).Select(_ => AddLabel("")).ToArray();
        var list = new DrawList();
        // This first round, with longer numbers than the measured one, lets buffers grow
        // beforehand, so that only what each change costs is measured.
        Count(100_000, 100_100);
        Assert.Equal(0, Allocated(() => Count(123, 223)));

        labels[0].SetNumber(-7);
        Assert.Equal("-7", labels[0].Instantiate().Text);

        void Count(int from, int to)
        {
            for (var number = from; number < to; number++)
            {
                foreach (var label in labels)
                    label.SetNumber(number);
                list.Fill(null);
            }
        }
    }

    /// <summary>The first corner of each rectangle.</summary>
    static Vertex[] Corners(Label label) => label.Shape.Vertices.ToArray().Where((_, index) => index % 4 == 0).ToArray();

    /// <summary>Where each visible character begins.</summary>
    static float[] Pens(Label label) => [.. Corners(label).Select(vertex => MathF.Round((vertex.position.X + 2) * 100) / 100)];
}
