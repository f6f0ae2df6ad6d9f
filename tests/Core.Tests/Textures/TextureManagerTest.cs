/*
 * Checks how textures reach the game, from files or through a replaceable loader, and how a splash
 * picture is chosen and sized. Without a registered loader TextureManager reads files itself; with
 * one, it passes requests on and fills waiting textures when the loader calls back with a handle.
 * The nested Loader records these calls and lets a test decide when a picture arrives. The splash
 * tests go from picking an entry by shape to the size at which it is drawn.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Platform;
using Modules.Splash;
using Modules.Textures;

namespace Core.Tests.Textures;

public class TextureManagerTest : GameTest
{
    /// <summary>
    /// The width tells the outcome: 6 is the red picture itself, 4 the black placeholder that
    /// replaces a damaged or missing file.
    /// </summary>
    [Theory]
    [InlineData("red.png", 6)]
    [InlineData("damaged.png", 4)]
    [InlineData("missing.png", 4)]
    public void FilesLoadAtOnceAndInTheBackgroundOrGiveTheBlackPlaceholder(string name, int width)
    {
        Picture.Filled(6, 2, Color.Red).Save(Path.Combine(folder, "red.png"));
        File.WriteAllText(Path.Combine(folder, "damaged.png"), "no image");
        var path = Path.Combine(folder, name);
        var isImage = name == "red.png";

        var later = TextureManager.LoadTextureAsync(path, false, 0, 0);
        // The background texture is filled only once its request has finished, so the frames must
        // pass before it is compared.
        FinishReading();

        Assert.All([TextureManager.LoadTexture(path, false), later],
            texture => Assert.Equal((width, isImage ? Color.Red : Color.Black), (texture.Width, texture.Picture[0, 0])));
        // This variant returns null on failure instead of the placeholder.
        Assert.Equal(isImage, TextureManager.LoadTextureEditor(path, false) is not null);
    }

    [Fact]
    public void ALoaderFillsItsTexturesUnlessTheyFailedOrWereUnloaded()
    {
        var first = new Loader();
        var second = new Loader();
        TextureManager.RegisterLoader(first);
        Assert.Equal(4, TextureManager.LoadTexture("missing", false).Width);
        TextureManager.RegisterLoader(second);
        // Replacing a loader ends the first one at once, while the second isn't initialised until
        // a texture is asked of it.
        Assert.Equal(["Init", "Deinit"], first.calls);
        Assert.Empty(second.calls);

        // Each texture is black and already has the 8 by 8 size from GetInfo, so pixel (7, 7) can
        // be read before any picture arrives.
        var textures = Enumerable.Range(0, 3).Select(_ => (ExternalTexture)TextureManager.LoadTextureAsync("there", false, 0, 0)).ToList();
        TextureManager.UnloadTexture(textures[1]);
        TextureManager.OnTextureFail(textures[2].Handle, 0);
        // The loader delivers to all three, but only the first still waits; unloaded or failed
        // textures must ignore a late picture. The callback exists because the requests above have
        // triggered Init.
        textures.ForEach(texture => second.loaded!(texture.Handle, NativeImages.Add(Picture.Filled(8, 8, Color.Green))));

        Assert.Equal([Color.Green, Color.Black, Color.Black], textures.Select(texture => texture.Picture[7, 7]));
        Assert.Equal(Color.Blue, TextureManager.LoadTexture("there", false).Picture[7, 7]);
        Assert.Equal(["Init", "Release"], second.calls);
    }

    /// <summary>
    /// The screen is compared as portrait, so 1920 by 1080 finds full. The shape 630 / 1120 =
    /// 0.5625 fits both small and full, and the nearer size decides. For 100 / 120 = 0.83 the
    /// closest shape is the tablet's 0.75.
    /// </summary>
    [Theory]
    [InlineData(1080, 2340, "tall")]
    [InlineData(1920, 1080, "full")]
    [InlineData(630, 1120, "small")]
    [InlineData(100, 120, "tablet")]
    public void TheSplashWithTheNearestShapeAndThenSizeIsChosen(int width, int height, string expected)
    {
        List<SplashInfo> infos = [new("tablet", 1536, 2048), new("small", 720, 1280), new("full", 1080, 1920), new("tall", 1080, 2340)];

        Assert.Equal("small", QzSplashManager.GetBoundaryInfo(isGetMin: true, infos).splashName);
        // Height alone doesn't decide: tall is higher than tablet, yet tablet counts as the
        // largest.
        Assert.Equal("tablet", QzSplashManager.GetBoundaryInfo(isGetMin: false, infos).splashName);
        Assert.Equal(expected, QzSplashManager.GetBestFitSplashScreen(new Vector2(width, height), infos).splashName);
    }

    /// <summary>
    /// Proportions are kept, and the picture may overlap the screen on one side: the square grows
    /// 32 times to 1920, the narrow one 40 times to 1080 by 2400.
    /// </summary>
    [Theory]
    [InlineData(60, 60, 1920, 1920)]
    [InlineData(27, 60, 1080, 2400)]
    public void TheSplashCoversTheScreen(int width, int height, float drawnWidth, float drawnHeight)
    {
        Application.ContentFolder = folder;
        var images = Directory.CreateDirectory(Path.Combine(Application.StreamingFolder, "Textures", "Loader"));
        new Picture(width, height).Save(Path.Combine(images.FullName, $"loader_{width}x{height}.png"));
        QzSplashSettings.Instance.SplashInfos.Add(new SplashInfo("only", width, height));

        var splash = QzSplashManager.GetSplashData(isUseLandscapeOrientation: false);

        Assert.Equal(new Vector2(drawnWidth, drawnHeight), Vector2.Round(splash.newResolution));
        // Picture pixels per drawn pixel, for example 60 / 1920 = 0.03125.
        Assert.Equal(width / drawnWidth, splash.pixelsPerMeter, 5);
    }

    /// <summary>Frames wait for running requests as long as they are meant to last.</summary>
    static void FinishReading() => Step(frames: 3, seconds: 10);

    sealed class Loader : ITextureLoader
    {
        internal readonly List<string> calls = [];
        internal Action<nint, nint>? loaded;

        public void Init(Action<nint, nint> callbackLoad, Action<nint, nint> callbackFail)
        {
            calls.Add("Init");
            // Kept so that the test can deliver pictures itself. The failure callback isn't kept;
            // the test reports a failure to TextureManager directly.
            loaded = callbackLoad;
        }

        public TextureManager.TextureInfo GetInfo(string imagePath) => new(imagePath == "there", 8, 8);

        /// <summary>
        /// Blue marks a picture loaded at once, against the green that the test delivers later.
        /// </summary>
        public nint LoadTexture(string imagePath, bool doMipMaps) => NativeImages.Add(Picture.Filled(8, 8, Color.Blue));

        /// <summary>
        /// Returns a handle without a picture, so the texture goes on waiting until the test calls
        /// loaded with that handle.
        /// </summary>
        public nint LoadTextureAsync(string imagePath, bool doMipMaps) => NativeImages.NewHandle();

        public void ReleaseTexture(nint texturePointer) => calls.Add("Release");

        public void Deinit() => calls.Add("Deinit");
    }
}
