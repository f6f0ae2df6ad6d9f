/*
 * Checks how a texture turns its picture into levels for upload, and how queued pictures are
 * decoded ahead in the background. The last four tests set GameLoop.WaitsForLoads to false, so
 * decoding runs beside the frames and is waited for with WaitForBackground. Take plays the window
 * there: it removes the next decoded texture from the TexturePreloads queue, and a scene that
 * queued this texture can begin after that.
 */
using Engine.Drawing;

namespace Engine.Tests.Drawing;

public class TextureTest : WitnessTest
{
    /// <summary>A word for each pixel: red, green, blue and alpha.</summary>
    [Theory]
    [InlineData(2, 2, "FF0000FF 0000FFFF 00000000 00FF0080", "FF0000FF 0000FFFF 00000000 00800080|402040A0")]
    [InlineData(3, 1, "FFFFFF40 FFFFFF40 FF00FFFF", "40404040 40404040 FF00FFFF|40404040")]
    [InlineData(1, 2, "64646401 FFFFFFFF", "00000001 FFFFFFFF|80808080")]
    public void AWindowGetsColoursMultipliedByAlphaAndSmallerCopies(int width, int height, string pixels, string levels)
    {
        var bytes = pixels.Split(' ').SelectMany(Convert.FromHexString).ToArray();
        // Colours are multiplied by alpha before they are averaged. In the first case 00FF0080
        // becomes 00800080, and the smaller level gets a quarter of each sum: green 80 / 4 = 20,
        // alpha (FF + FF + 00 + 80) / 4 = A0. With a width of 3, the third column does not count
        // in the smaller level.
        var taken = new Texture(new Picture(width, height, bytes)).TakeLevels();
        Assert.Equal(levels, string.Join("|", taken.Pixels.Select(level => string.Join(" ", level.Chunk(4).Select(Convert.ToHexString)))));
        // The multiplication must not write into the array that the picture was made from.
        Assert.Equal(pixels.Replace(" ", ""), Convert.ToHexString(bytes));
    }

    [Fact]
    public void WhatAWindowHasTakenIsNotDecodedAhead()
    {
        GameLoop.WaitsForLoads = false;
        var decoded = 0;
        var texture = new Texture(1, 1, () =>
        {
            decoded++;
            return new Picture(1, 1);
        });
        texture.Preload();
        texture.QueuePreload();
        texture.TakeLevels();
        texture.Preload();
        // The texture still comes out of the queue although its levels have been taken, yet that
        // must not decode it a second time.
        WaitForBackground(() => Take() == texture);
        Assert.Equal(1, decoded);
    }

    [Fact]
    public void PreloadsAreDecodedWithinTheirAllowanceAndAgainAfterAnEviction()
    {
        GameLoop.WaitsForLoads = false;
        var textures = Enumerable.Range(0, 3).Select(_ => new Texture(6, 6, () => new Picture(6, 6))).ToList();
        var bytes = textures[0].LevelsBytes;
        TexturePreloads.Allow(2 * bytes);
        textures.ForEach(texture => texture.QueuePreload());
        // Room for two of the three: the third has to wait its turn.
        Assert.Equal(2 * bytes, TexturePreloads.DecodingBytes);

        Upload();
        Upload();
        Assert.Equal(0, textures[2].DecodedBytes);
        // Even with an allowance of 0, the third upload must come through.
        TexturePreloads.Allow(0);
        Upload();

        // An evicted texture is queued again, while the two that still count as taken are passed
        // over.
        textures[0].MarkEvicted();
        textures.ForEach(texture => texture.QueuePreload());
        Assert.Equal([true, false, false], textures.Select(TexturePreloads.IsPending));

        static void Upload() => WaitForBackground(() => Take()?.TakeLevels() is not null);
    }

    [Fact]
    public void InAWindowASceneSleepsUntilItsPicturesAreThere()
    {
        GameLoop.WaitsForLoads = false;
        using var isDecoded = new ManualResetEventSlim();
        var texture = new Texture(1, 1, () =>
        {
            isDecoded.Wait();
            return new Picture(1, 1);
        });
        Scenes.Register("room", () =>
        {
            texture.QueuePreload();
            new SceneObject("picture").Add<Witness>();
        });
        Scenes.Load("room");
        // Nobody registered this name. It accounts for the single log entry at the end and must
        // not disturb the load of the room.
        Scenes.Load("nowhere");
        Step(3);
        Assert.Null(Take());

        isDecoded.Set();
        WaitForBackground(() => Take() == texture);
        // Taking the picture does not wake the scene by itself; the next step does, with all its
        // notes in one frame.
        Assert.Empty(notes);
        Step();
        Assert.Equal("picture.created picture.enabled picture.started picture.frame", Notes());
        Step();
        Assert.Single(log.Entries);
    }

    [Fact]
    public void OnAVisibleScreenASceneWaitsOnlyForItsOwnPicturesWhichComeFirst()
    {
        GameLoop.WaitsForLoads = false;
        TexturePreloads.IsScreenCovered = () => false;
        var wantedLater = new Texture(1, 1, () => new Picture(1, 1));
        var own = new Texture(1, 1, () => new Picture(1, 1));
        Scenes.Register("popup", () => own.QueuePreload());
        // Queued before the popup's own picture, yet expected behind it.
        wantedLater.QueuePreload();
        var load = Scenes.Load("popup");
        Step(3);
        Assert.False(load.IsDone);

        WaitForBackground(() => TexturePreloads.NextDecoded == own);
        Take();
        Step();

        Assert.True(load.IsDone);
        Assert.True(TexturePreloads.IsPending(wantedLater));
    }

    /// <summary>
    /// Gives null while nothing is decoded, so it can be polled.
    /// </summary>
    static Texture? Take()
    {
        var texture = TexturePreloads.NextDecoded;
        if (texture is not null)
            TexturePreloads.Remove(texture);
        return texture;
    }
}
