using Engine.Drawing;

namespace Engine.Tests.Drawing;

public class MissingPictureTest : GameTest
{
    readonly List<LogEntry> log = [];

    public MissingPictureTest() => Log.Written += log.Add;

    public override void Dispose()
    {
        Log.Written -= log.Add;
        base.Dispose();
    }

    [Fact]
    public void AStandInTakesItsPlaceAndOneEntryTellsIt()
    {
        var gone = new Texture(64, 32, () => Picture.Read("no/such/file.png")) { Name = "gone.png" };
        var cutShort = new Texture(64, 32, () => Picture.Decode([137, 80, 78, 71, 13, 10, 26, 10, 0, 0])) { Name = "short.png" };
        var otherSize = new Texture(64, 32, () => new Picture(32, 32)) { Name = "other.png" };
        foreach (var texture in new[] { gone, cutShort, otherSize })
        {
            Assert.Equal(new Color(1, 0, 1), texture.Picture[3, 3]);
            Assert.Equal((64, 32), (texture.Picture.Width, texture.Picture.Height));
            Assert.Contains(texture.Name, Assert.Single(log).Text);
            log.Clear();
        }

        Assert.Equal(new Color(1, 0, 1), Sprite.Named("Pieces/unicorn").Texture.Picture[0, 0]);
        Assert.Same(Sprite.Named("Pieces/unicorn"), Sprite.Named("Pieces/unicorn"));
        Assert.Contains("Pieces/unicorn", Assert.Single(log).Text);
    }

    [Fact]
    public void PicturesSurviveAFile()
    {
        var picture = new Picture(3, 2);
        picture[2, 1] = new Color(1, 0, 0.2f, 0.4f);
        var back = Picture.Decode(picture.ToPng());
        Assert.Equal(picture.Pixels, back.Pixels);
        Assert.Equal((3, 2), (back.Width, back.Height));
    }
}
