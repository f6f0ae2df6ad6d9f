/*
 * Checks that a picture which can't be had is replaced by a magenta one of the promised size with
 * a single log entry, and that pictures survive being written as PNG and read back. The three
 * broken textures fail in different ways: no file, too few bytes, and a size other than announced.
 */
using Engine.Drawing;

namespace Engine.Tests.Drawing;

public class MissingPictureTest : GameTest
{
    [Fact]
    public void AStandInTakesItsPlaceAndOneEntryTellsIt()
    {
        var gone = new Texture(64, 32, () => Picture.Read("no/such/file.png")) { Name = "gone.png" };
        var cutShort = new Texture(64, 32, () => Picture.Decode([137, 80, 78, 71, 13, 10, 26, 10, 0, 0])) { Name = "short.png" };
        var otherSize = new Texture(64, 32, () => new Picture(32, 32)) { Name = "other.png" };
        foreach (var texture in new[] { gone, cutShort, otherSize })
        {
            // The picture is asked for several times, yet only one entry may name the texture.
            Assert.Equal(new Color(1, 0, 1), texture.Picture[3, 3]);
            Assert.Equal((64, 32), (texture.Picture.Width, texture.Picture.Height));
            Assert.Single(log.Entries, entry => entry.Text.Contains(texture.Name));
        }

        Assert.Equal(new Color(1, 0, 1), Sprite.Named("Pieces/unicorn").Texture.Picture[0, 0]);
        Assert.Same(Sprite.Named("Pieces/unicorn"), Sprite.Named("Pieces/unicorn"));
        Assert.Single(log.Entries, entry => entry.Text.Contains("Pieces/unicorn"));
    }

    [Fact]
    public void PicturesSurviveAFile()
    {
        // Flat, sloping and noisy rows, so that the file holds rows of every kind.
        var picture = new Picture(61, 40);
        var random = new Random(5);
        // Every fourth row is noise, the others slope. The first rows have alpha 0 where they
        // slope, so the colours of invisible pixels must survive too.
        for (var y = 0; y < 40; y++)
            for (var x = 0; x < 61; x++)
                picture[x, y] = y % 4 == 3
                    ? new Color(random.NextSingle(), random.NextSingle(), random.NextSingle(), random.NextSingle())
                    : new Color(x / 61f, y / 40f, (x + y) % 9 / 9f, y < 8 ? 0 : 1);

        var file = picture.ToPng();
        var back = Picture.Decode(file);
        Assert.Equal(picture.Pixels, back.Pixels);
        Assert.Equal((61, 40), (back.Width, back.Height));

        // A file cut off anywhere, even just before its end, must throw and not give half a
        // picture.
        foreach (var length in new[] { 20, 60, file.Length / 2, file.Length - 13 })
            Assert.ThrowsAny<Exception>(() => Picture.Decode(file[..length]));
    }
}
