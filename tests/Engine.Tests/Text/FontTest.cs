using Engine.Text;

namespace Engine.Tests.Text;

public class FontTest : TextTest
{
    [Fact]
    public void CharactersThatWereNotPackedAreDrawnOnceEachInAPlaceOfItsOwn()
    {
        var glyphs = Enumerable.Range('а', 3000).Select(font.GlyphOf).ToList();
        Assert.Same(glyphs[7], font.GlyphOf('а' + 7));
        foreach (var page in glyphs.GroupBy(glyph => glyph.Texture))
        {
            Assert.True(page.Key!.HasChanged);
            var places = page.Select(glyph => glyph.Texels).ToList();
            Assert.DoesNotContain(places, place => place.Max.X > 1 || place.Max.Y > 1);
            Assert.DoesNotContain(places.Skip(1).Zip(places), pair => pair.First.Overlaps(pair.Second));
        }

        // The field is there: ink in the middle, none at the corner.
        var (texture, texels) = (glyphs[^1].Texture!, glyphs[^1].Texels);
        var (corner, middle) = (texels.Min * texture.Size, texels.Center * texture.Size);
        Assert.True(texture.Picture[(int)middle.X, (int)middle.Y].a > 0.5f);
        Assert.True(texture.Picture[(int)corner.X, (int)corner.Y].a < 0.5f);
    }

    [Fact]
    public void OutlinesAreReadOnceAndOnlyWhenNeeded()
    {
        Assert.Equal(170, AddLabel("Plain text, 100%!").PreferredWidth);
        Assert.Equal(0, outlineReads);
        Assert.Equal(42, AddLabel("Café").PreferredWidth);
        Assert.Equal(42, AddLabel("Élan").PreferredWidth);
        Assert.Equal(1, outlineReads);
    }

    [Fact]
    public void AMissingFontShowsBoxesAndOneEntry()
    {
        var label = AddLabel("abc");
        label.Font = Font.Named("Fonts/Gone");
        Assert.Same(label.Font, Font.Named("Fonts/Gone"));
        Assert.Equal(12, label.Shape.VertexCount);
        Assert.Contains("Fonts/Gone", Assert.Single(log.Entries).Text);
    }
}
