/*
 * Checks how the picture is fitted into windows, how textures get to the graphics device and leave
 * it, and how elapsed time becomes steps. Tests that draw pass their body to Draw and read pixels
 * back from OffscreenRenderer. Those about the cache build their own RenderTargets, EffectLibrary
 * and TextureCache, so a changed budget or clock stays with that instance. The using declarations
 * dispose of them in reverse, the cache before the effects and targets it was given.
 */
using System.Numerics;
using Desktop.Painting;
using Engine;
using Engine.Drawing;

namespace Desktop.Tests;

public class WindowTest : DrawnTest
{
    /// <summary>
    /// The inner area keeps the ratio 9:16 and is centred, with the odd pixel rounded away. For
    /// 1280x720 the width is 720 * 9 / 16 = 405 and the left bar (1280 - 405) / 2 = 437; for
    /// 500x2000 the height is 889 and the upper bar 555.
    /// </summary>
    [Theory]
    [InlineData(360, 640, 0, 0, 360, 640)]
    [InlineData(1280, 720, 437, 0, 405, 720)]
    [InlineData(2160, 3840, 0, 0, 2160, 3840)]
    [InlineData(500, 2000, 0, 555, 500, 889)]
    [InlineData(1, 1, 0, 0, 1, 1)]
    public void TheScreenStandsWholeInTheMiddle(int width, int height, int x, int y, int innerWidth, int innerHeight)
    {
        var letterbox = Letterbox.In(width, height);
        Assert.Equal(new Letterbox(x, y, innerWidth, innerHeight), letterbox);

        var center = letterbox.ToScreen(new(x + innerWidth / 2, y + innerHeight / 2));
        // One window pixel spans 1920 / innerHeight units of the 1080x1920 screen, about 2.7 at a
        // height of 720, so the middle may be off by that much and one unit more.
        Assert.True(Vector2.Distance(center, new Vector2(540, 960)) < 1920f / innerHeight + 1, center.ToString());
        // Windows count y downwards and the screen upwards, so the upper left pixel lands near (0,
        // 1920), though strictly inside. In a window of one pixel that pixel is the whole screen,
        // so the check is left out.
        if (width > 1)
            Assert.True(letterbox.ToScreen(new(x, y)) is { X: > 0 and < 3, Y: > 1917 and < 1920 });
    }

    [Fact]
    public void EveryWindowShowsTheSamePictureAndALargeOneIsSharp() => Draw(() =>
    {
        Launch.Scene("Sorting");
        GameLoop.Step();
        var small = OffscreenRenderer.CaptureWindow(360, 640);
        var wide = OffscreenRenderer.CaptureWindow(1280, 720);
        var large = OffscreenRenderer.CaptureWindow(2160, 3840);

        // In the wide window the picture covers the columns 437 to 841, so columns 100 and 1200
        // lie in the black bars on either side.
        Assert.Equal(Color.Black, wide[100, 360]);
        Assert.Equal(Color.Black, wide[1200, 360]);
        // The points are fractions of the screen, which find the same spot at any size; in the
        // wide window the left bar of 437 pixels has to be added.
        foreach (var (x, y) in new[] { (0.3f, 0.12f), (0.5f, 0.14f), (0.5f, 0.84f), (0.95f, 0.95f) })
        {
            var color = large[(int)(x * 2160), (int)(y * 3840)];
            Assert.True(Distance(color, small[(int)(x * 360), (int)(y * 640)]) < 0.2f);
            Assert.True(Distance(color, wide[437 + (int)(x * 405), (int)(y * 720)]) < 0.2f);
        }

        // An enlarged small picture would have an edge as soft as it is large.
        Assert.True(SharpestStep(large) > SharpestStep(small) / 2, $"{SharpestStep(large)} and {SharpestStep(small)}");
    });

    [Fact]
    public void APictureTakenOnDemandStaysWhenTheWindowGrows() => Draw(() =>
    {
        Scenes.Register("photo", () =>
        {
            var camera = new SceneObject("camera").Add<Camera>();
            camera.clearColor = new Color(1, 0.5f, 0, 1);
            camera.target = new RenderTexture(100, 50);
            // While the camera is disabled, the explicit Render below is what fills its target.
            camera.Enabled = false;
        });
        GameLoop.Start("photo");
        var camera = Scenes.FindFirst<Camera>()!;
        camera.Render();
        // Were the target painted again after the resize, it would turn blue; were it tied to the
        // window, its size would no longer be 100x50.
        camera.clearColor = Color.Blue;
        OffscreenRenderer.Resize(540);

        var photo = camera.target!.Read();
        Assert.Equal((100, 50), (photo.Width, photo.Height));
        Assert.True(Distance(new Color(1, 0.5f, 0), photo[99, 49]) < 0.01f);
    });

    [Fact]
    public void APictureThatChangesIsShownChanged() => Draw(() =>
    {
        var texture = new Texture(Filled(8, 8, Color.Red));
        Scenes.Register("one", () =>
        {
            new SceneObject("camera").Add<Camera>().clearColor = Color.Black;
            var sprite = new SceneObject("sprite").Add<SpriteRenderer>();
            // Eight pixels at 0.01 per unit make a square 800 units wide, from -400 to 400. Rows 6
            // and 7 cover -200 to -400, so the sample at -350 sees their change and the one at 300
            // does not.
            sprite.Sprite = new Sprite(texture) { PixelsPerUnit = 0.01f };
        });
        GameLoop.Start("one");
        AssertShown(Color.Red, Color.Red);

        for (var x = 0; x < 8; x++)
            texture.Picture[x, 6] = texture.Picture[x, 7] = Color.Blue;
        // The loop writes straight into the picture's pixels, so the texture has to be told of it
        // before the next capture; Replace needs no such call.
        texture.Change();
        AssertShown(Color.Red, Color.Blue);

        texture.Replace(Filled(30, 20, Color.Green));
        AssertShown(Color.Green, Color.Green);

        static void AssertShown(Color above, Color below)
        {
            var picture = OffscreenRenderer.Capture();
            Assert.True(Distance(above, ColorAt(picture, 0, 300)) < 0.01f, "above");
            Assert.True(Distance(below, ColorAt(picture, 0, -350)) < 0.01f, "below");
        }
    });

    [Fact]
    public void WhatIsNotDrawnForLongLeavesTheCardWhenItIsFullAndComesBack() => Draw(() =>
    {
        using var targets = new RenderTargets(OffscreenRenderer.Device);
        using var effects = new EffectLibrary(OffscreenRenderer.Device, Path.Combine(AppContext.BaseDirectory, "Effects"));
        using var store = new TextureCache(OffscreenRenderer.Device, targets, effects);
        var (seen, unseen) = (new Texture(Filled(8, 8, Color.Red)), new Texture(Filled(8, 8, Color.Blue)));
        // Both textures are put on the card here, but Sweep asks only for the first, so the second
        // grows old. Under the initial budget age alone must not remove it.
        var (first, second) = (store.Get(seen), store.Get(unseen));
        Sweep();
        Assert.False(first.IsDisposed || second.IsDisposed);

        // At four bytes a pixel one texture takes 256 bytes and both take 512, so a budget of 384
        // has room for just one.
        store.budget = 8 * 8 * 6;
        Sweep();
        Assert.True(second.IsDisposed && !first.IsDisposed);
        // Asking for the evicted texture uploads it again from its picture, with the same colour.
        Assert.Equal(Color.Blue, Pixels.Read(store.Get(unseen))[0, 0]);

        void Sweep()
        {
            for (var i = 0; i < 700; i++)
            {
                store.Get(seen);
                store.Sweep();
            }
        }
    });

    [Fact]
    public void ALargePreloadArrivesInStripsAndAtOnceWhenAFrameNeedsIt() => Draw(() =>
    {
        GameLoop.WaitsForLoads = false;
        TexturePreloads.IsScreenCovered = () => false;
        using var targets = new RenderTargets(OffscreenRenderer.Device);
        using var effects = new EffectLibrary(OffscreenRenderer.Device, Path.Combine(AppContext.BaseDirectory, "Effects"));
        // The clock moves by two milliseconds at each reading, so the time measured for uploads
        // depends on the number of readings and not on the speed of the machine.
        using var store = new TextureCache(OffscreenRenderer.Device, targets, effects) { Clock = new SlowClock() };
        // The first pass uploads until nothing is left and must need more than two frames. The
        // second stops after the first frame that uploaded something, so that Get has to finish
        // the rest at once.
        foreach (var isNeededEarly in new[] { false, true })
        {
            var texture = new Texture(1024, 2048, Striped);
            texture.QueuePreload();
            var frames = 0;
            while (!TexturePreloads.AllDone && !(isNeededEarly && frames > 0))
            {
                var time = store.UploadTime;
                store.UploadPreloads();
                // Rounds that uploaded nothing leave UploadTime as it was and don't count as
                // frames.
                frames += store.UploadTime > time ? 1 : 0;
            }

            Assert.Equal(isNeededEarly, !TexturePreloads.AllDone);
            Assert.True(isNeededEarly || frames > 2, $"{frames} frames");
            Assert.Equal(Striped().Pixels, Pixels.Read(store.Get(texture)).Pixels);
            Assert.True(TexturePreloads.AllDone);
        }

        static Picture Striped()
        {
            var picture = new Picture(1024, 2048);
            // A row has 1024 * 4 = 4096 bytes, so i / 4096 is the row and its grey is seven times
            // that, wrapped to a byte: row 40 gives 280 - 256 = 24. Neighbouring rows differ, so a
            // strip put one row off would show. Every fourth byte is the opaque alpha.
            for (var i = 0; i < picture.Pixels.Length; i++)
                picture.Pixels[i] = (byte)(i % 4 == 3 ? 255 : i / 4096 * 7);
            return picture;
        }
    });

    [Fact]
    public void ASmallWindowLoadsDenseTexturesAtHalfSizeUntilItGrows() => Draw(() =>
    {
        using var targets = new RenderTargets(OffscreenRenderer.Device);
        using var effects = new EffectLibrary(OffscreenRenderer.Device, Path.Combine(AppContext.BaseDirectory, "Effects"));
        using var store = new TextureCache(OffscreenRenderer.Device, targets, effects);
        var dense = new Texture(8, 8, () => Filled(8, 8, Color.Red)) { Density = 2 };

        // At half density the texture of density 2 is loaded with 4 pixels instead of 8, while the
        // one with the default density keeps its size.
        Screen.Density = 0.5f;
        Assert.Equal(8, store.Get(new Texture(Filled(8, 8, Color.Blue))).Width);
        Assert.Equal(4, store.Get(dense).Width);
        Assert.Equal(Color.Red, Pixels.Read(store.Get(dense))[3, 3]);

        Screen.Density = 1;
        // The cache already holds the small version, so Get has to notice the new density and load
        // the full size.
        Assert.Equal(8, store.Get(dense).Width);
    });

    [Fact]
    public void TimeBecomesStepsWithoutStutterAndStallsAreDropped()
    {
        var clock = new StepClock();
        var random = new Random(3);
        var (time, late) = (0.0, 0.0);
        for (var i = 1; i < 500; i++)
        {
            // Each frame is late by up to 7 ms on its own account, so the time between two frames
            // swings between about 9.7 and 23.7 ms around 16.7. Each must still give exactly one
            // step. The fixed seed repeats the same delays in every run.
            var last = time + late;
            time = i / 60.0;
            late = random.NextDouble() * 0.007;
            Assert.Equal(1, clock.Take(time + late - last));
        }

        // Three seconds would be 180 steps at 60 a second. Only 5 are given, and the rest is not
        // owed: the next ordinary frame yields one step again.
        Assert.Equal(5, clock.Take(3));
        Assert.Equal(1, clock.Take(1 / 60.0));
    }

    /// <summary>Two milliseconds pass whenever it is read.</summary>
    sealed class SlowClock : TimeProvider
    {
        long milliseconds;

        /// <summary>
        /// With 1000 ticks a second a timestamp counts milliseconds.
        /// </summary>
        public override long TimestampFrequency => 1000;

        public override long GetTimestamp() => milliseconds += 2;
    }

    static Picture Filled(int width, int height, Color color)
    {
        var picture = new Picture(width, height);
        for (var i = 0; i < width * height; i++)
            picture[i % width, i / width] = color;
        return picture;
    }

    /// <summary>The largest difference of two neighbours on a line down through the panel.</summary>
    static float SharpestStep(Picture picture) => Enumerable.Range(picture.Height * 7 / 10, picture.Height / 4)
        .Max(y => MathF.Abs(picture[picture.Width / 2, y].g - picture[picture.Width / 2, y + 1].g));
}
