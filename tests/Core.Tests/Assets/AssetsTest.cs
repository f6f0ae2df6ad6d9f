/*
 * Checks how asset links turn project paths and identifiers into resources or streaming files, and
 * how PathUtils and AssetPaths find things by path or key. The constructor lays out a content
 * folder with an identifier table, a text file and one registered resource, which the tests share
 * by name. Failed lookups mostly give empty strings or null and write to the log, so many tests
 * check both.
 */
using Engine;
using Engine.Platform;
using Modules.Assets;
using Quenlith.Asset;

namespace Core.Tests.Assets;

public class AssetsTest : GameTest
{
    public AssetsTest()
    {
        // The content folder has to be set first, because the streaming folder and the files
        // written below are looked up through the engine's settings.
        Application.ContentFolder = folder;
        Directory.CreateDirectory(Application.StreamingFolder);
        File.WriteAllText(PathUtils.GetStreamingAssetsFile("guids"), """{"ui":"Assets/Resources/Managers/UiManager.asset"}""");
        File.WriteAllText(PathUtils.GetStreamingAssetsFile("intro", "txt"), "Once upon a time");
        Resources.Register("Managers/UiManager", () => new SceneObject("UiManager"));
    }

    /// <summary>
    /// A resource path is what lies between the first "Resources/" and the extension, so a second
    /// Resources folder stays in it. Without an extension the link counts as no resource at all and
    /// even its name is empty.
    /// </summary>
    [Theory]
    [InlineData("Assets/Resources/Managers/UiManager.asset", "Managers/UiManager", "UiManager", false)]
    [InlineData("Assets/Resources/Sub/Resources/X.asset", "Sub/Resources/X", "X", false)]
    [InlineData("Assets/Resources/Folder/Thing", "", "", false)]
    [InlineData("Assets/StreamingAssets/Video/intro.mp4", "", "intro", true)]
    [InlineData("", "", "", false)]
    public void ALinkFindsItsWayFromTheProjectPath(string path, string resourcePath, string name, bool isStreaming)
    {
        var link = new AssetLink(path);
        var streamingPath = isStreaming ? Path.Combine(Application.StreamingFolder, "Video/intro.mp4") : "";

        Assert.Equal((resourcePath, resourcePath != "", name), (link.ResourcePath, link.IsResource, link.Name));
        Assert.Equal((streamingPath, isStreaming), (link.StreamingAssetPath, link.IsStreamingAsset));
        Assert.Equal(isStreaming ? "jar:file://" + streamingPath : "", link.CachedWWWStreamingAssetPath);
    }

    [Fact]
    public void IdentifiersAreLookedUpInThePackedTable()
    {
        var link = new AssetLink { assetGUID = "ui" };
        Assert.Equal("Managers/UiManager", link.ResourcePath);
        Assert.Equal("Managers/UiManager", AssetLink.ToResource("Managers/UiManager").ResourcePath);
        // The asset is the one shared object that Resources hands out, while each call for an
        // instance makes another.
        Assert.Same(link.GetAsset(), Resources.Find<SceneObject>("Managers/UiManager"));
        Assert.NotSame(link.GetInstance(), link.GetInstance());

        // An unknown identifier is only noted as information and counts as a missing asset. A link
        // with neither identifier nor path throws as soon as its path is asked for.
        Assert.False(new AssetLink { assetGUID = "unknown" }.IsAssetExists);
        Assert.Equal("GUIDMapper.Log can't find path for Guid : unknown", log.Texts(LogLevel.Info)[^1]);
        Assert.Throws<ArgumentNullException>(() => new AssetLink().FullPath);
    }

    [Fact]
    public void AMissingTableIsToldOnce()
    {
        File.Delete(PathUtils.GetStreamingAssetsFile("guids"));
        // Runs after the file is gone, so that the lookup of "ui", which the table would have
        // answered, finds nothing. The start and the lookup together log one error.
        GUIDMapper.RuntimeInitialize();
        Assert.Equal("", GUIDMapper.GUIDToAssetPath("ui"));

        Assert.Equal($"GUIDMapper.Error can't find file : {PathUtils.GetStreamingAssetsFile("guids")}",
            Assert.Single(log.Texts(LogLevel.Error)));
    }

    [Fact]
    public void EveryLinkAnswersWhoeverWaitsForIt()
    {
        var answers = new List<object?>();
        var link = new AssetLink { assetGUID = "ui" };
        link.GetAssetAsync(answers.Add);
        new AssetLink("Assets/Resources/missing.asset").GetAssetAsync(answers.Add);
        // The first answers wait for a frame, even the one for an asset that does not exist.
        Assert.Empty(answers);
        Step();
        // No frame passes from here to the comparison: the loaded link and the path that leads
        // nowhere both answer within the call, while the callback given to LoadAsync has not been
        // called.
        link.GetAssetAsync(answers.Add);
        link.LoadAsync(() => answers.Add("never"));
        new AssetLink("nowhere").GetInstanceAsync(answers.Add);

        Assert.Equal([link.GetAsset(), null, link.GetAsset(), null], answers);
        // Without this the comparison above would also hold if the asset were null throughout.
        Assert.NotNull(answers[0]);
        link.Dispose();
        Assert.False(link.IsLoaded);
    }

    [Fact]
    public void StreamingFilesComeThroughRequests()
    {
        var link = new AssetLink("Assets/StreamingAssets/intro.txt");
        Assert.Equal("Once upon a time", link.GetWWW()!.Text);
        Assert.Null(link.GetAsset());

        var asset = new AssetStreaming("Assets/StreamingAssets/intro.txt");
        var queue = new AssetQueue();
        queue.Enqueue(asset);
        // An asset that has not been loaded stays in the queue and null is given instead; it comes
        // out once it is ready.
        Assert.Null(queue.Dequeue());
        asset.LoadAsync(null);
        // The request needs both background work and game frames, so each look at the queue also
        // steps the game.
        WaitForBackground(() => { Step(); return queue.IsReady; });
        Assert.Same(asset, queue.Dequeue());
        Assert.Null(queue.Dequeue());

        // A path outside the streaming folder gives no request, only an error.
        Assert.Null(new AssetStreaming("missing").GetWWW());
        Assert.StartsWith("AssetLink Error WWW :: ", Assert.Single(log.Texts(LogLevel.Error)));
    }

    [Fact]
    public void NamedAssetsAreFoundByTheirKey()
    {
        var paths = new AssetPaths();
        paths.audioInfo[AssetKey.Audio.StarFly] = new AssetLinkWrapper { link = AssetLink.ToResource("Sounds/StarFly") };

        Assert.Equal("Sounds/StarFly", paths.InfoByType(AssetType.Audio, AssetKey.Audio.StarFly));
        Assert.Equal("", paths.InfoByType(AssetType.Audio, AssetKey.Audio.Selfie));
        Assert.Equal("", paths.InfoByType(AssetType.None, "key"));
        // The known key logs nothing and the missing one logs one error. The type None logs two,
        // first from the switch and then for the dictionary it did not get.
        Assert.Equal(
        [
            "Value with key \"Selfie\" no found in dictionary of type \"Audio\"!",
            "Type \"None\" not processed in switch!",
            "Dictionary of type \"None\" is empty!",
        ], log.Texts(LogLevel.Error));
    }

    /// <summary>
    /// A path without a usable extension gives an empty string, not the path itself. A dot at the
    /// very start or end does not count, so ".x" and "name." are empty too.
    /// </summary>
    [Theory]
    [InlineData("Assets/Resources/UI/Popup.asset", "Assets/Resources/UI/Popup")]
    [InlineData("a.b.c", "a.b")]
    [InlineData("Folder/File", "")]
    [InlineData("name.", "")]
    [InlineData(".x", "")]
    [InlineData("x", "")]
    public void AnExtensionIsWhatFollowsTheLastDot(string path, string expected) =>
        Assert.Equal(expected, PathUtils.RemovePathExtension(path));

    [Fact]
    public void FilesAndFoldersAreFoundByTheEndOfTheirPath()
    {
        foreach (var path in new[] { "a/b/x.txt", "c/b/x.txt", "c/d/y.txt" })
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, path))!);
            File.WriteAllText(Path.Combine(folder, path), "");
        }

        // Leading and trailing separators and the kind of slash in the pattern do not matter; the
        // result is a full path with the platform's separators.
        Assert.Equal(Path.Combine(folder, "a", "b", "x.txt"), PathUtils.FindPathByPattern("\\a/b/x.txt", PathPatternType.File));
        Assert.Equal(Path.Combine(folder, "c", "d"), PathUtils.FindPathByPattern("c/d/", PathPatternType.Directory));
        // There is a folder d, but x.txt is not in it: the pattern must match the end of the path
        // as a whole. Finding nothing is not worth a warning.
        Assert.Equal("", PathUtils.FindPathByPattern("d/x.txt", PathPatternType.File));
        Assert.Empty(log.Texts(LogLevel.Warning));
        // Both a/b and c/b match, so only the common end is checked. One of them is still
        // returned, along with a warning.
        Assert.EndsWith("x.txt", PathUtils.FindPathByPattern("b/x.txt", PathPatternType.File));
        Assert.StartsWith("Found multiple paths with pattern: b/x.txt.", Assert.Single(log.Texts(LogLevel.Warning)));
    }
}
