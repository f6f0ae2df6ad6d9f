using StbImageSharp;

namespace Content.Tests.Pictures;

public class AtlasTest
{
    const string Red = """<rect x="20" y="10" width="30" height="40" fill="#ff0000"/>""";

    [Fact]
    public void APictureKeepsItsPlaceWhenItsEmptyRimIsCutOff()
    {
        using var workshop = new Workshop()
            .Write("art/Things/folder.json", """{ "density": 2, "border": [1, 2, 3, 4] }""")
            .Draw("art/Things/box.svg", 100, 80, Red)
            .Write("art/Things/box.json", """{ "pivot": [0.25, 1], "pixelsPerUnit": 3 }""");

        var (atlas, texture) = workshop.PackAtlas("Things");
        var box = Assert.Single(atlas.sprites);

        Assert.Equal("Things/box", box.path);
        Assert.Equal(2, atlas.density);
        // One texel on every side is left for the edge to fade out.
        Assert.Equal((62, 82), (box.width, box.height));
        Assert.Equal((19.5f, 9.5f), (box.left, box.top));
        Assert.Equal((100f, 80f), (box.fullWidth, box.fullHeight));
        Assert.Equal((0.25f, 1f, 3f), (box.pivotX, box.pivotY, box.pixelsPerUnit));
        Assert.Equal([1, 2, 3, 4], box.border!);
        Assert.Equal(0xff0000ffu, Texel(texture, box.x + 1, box.y + 1));
        Assert.Equal(0x000000ffu, Texel(texture, box.x, box.y));
    }

    [Fact]
    public void NothingOfANeighbourOrOfBlackShowsWhenSamplingBesideAnEdge()
    {
        using var workshop = new Workshop()
            .Draw("art/Things/full.svg", 40, 40, """<rect width="40" height="40" fill="#00ff00"/>""")
            .Draw("art/Things/round.svg", 60, 60, """<circle cx="30" cy="30" r="20" fill="#ff0000"/>""");

        var (atlas, texture) = workshop.PackAtlas("Things");

        // Round every shape lies its own colour, unseen.
        var beyond = new Dictionary<string, uint> { ["Things/full"] = 0x0000ff00, ["Things/round"] = 0x000000ff };
        foreach (var sprite in atlas.sprites)
        {
            var (right, bottom) = (sprite.x + sprite.width, sprite.y + sprite.height);
            Assert.Equal(beyond[sprite.path], Texel(texture, sprite.x - 4, sprite.y + sprite.height / 2));
            Assert.Equal(beyond[sprite.path], Texel(texture, right + 3, sprite.y + sprite.height / 2));
            Assert.Equal(beyond[sprite.path], Texel(texture, sprite.x + sprite.width / 2, sprite.y - 4));
            Assert.Equal(beyond[sprite.path], Texel(texture, sprite.x + sprite.width / 2, bottom + 3));
        }
    }

    [Fact]
    public void LargeRepeatingAndChosenPicturesStandAlone()
    {
        using var workshop = new Workshop()
            .Draw("art/Things/small.svg", 100, 80, Red)
            .Draw("art/Things/large.svg", 1080, 80, Red)
            .Draw("art/Things/cloth.svg", 64, 64, Red)
            .Write("art/Things/cloth.json", """{ "repeats": true }""")
            .Draw("art/Things/prop.svg", 40, 40, """<rect width="40" height="40" fill="#00ff00"/>""")
            .Write("art/Things/prop.json", """{ "alone": true }""");

        Assert.Equal("Things/small", Assert.Single(workshop.PackAtlas("Things").Atlas.sprites).path);
        Assert.Equal("Things/large", Assert.Single(workshop.PackAtlas("Things/large").Atlas.sprites).path);
        var cloth = workshop.PackAtlas("Things/cloth").Atlas;
        Assert.True(cloth.repeats);
        Assert.Equal((64, 64), (cloth.width, cloth.height));

        // A small one may be turned, so its edge still fades out.
        var prop = workshop.PackAtlas("Things/prop").Atlas;
        Assert.Equal((42, 42), (prop.width, prop.height));
    }

    /// <summary>Alpha, blue, green and red from the highest byte down.</summary>
    static uint Texel(ImageResult texture, int x, int y) => BitConverter.ToUInt32(texture.Data, (y * texture.Width + x) * 4);
}
