using Quenlith.Services;

namespace Quenlith.Tests.Services;

public class AndroidBuildTest : GameTest
{
    const string Tag = AndroidGradleTagString.DEPENDENCIES;

    string Template => Path.Combine(AndroidSettingUtils.DataFolder, AndroidUtilsConstants.GRADLE_FILE_PATH);

    protected override void Prepare()
    {
        AndroidSettingUtils.DataFolder = Path.Combine(folder, "data");
        Directory.CreateDirectory(Path.GetDirectoryName(Template)!);
    }

    [Theory]
    [InlineData(Tag, $"implementation 'a'\nimplementation 'b'\n{Tag}")]
    [InlineData($"compile 'a'\n{Tag}", $"compile 'a'\nimplementation 'b'\n{Tag}")]
    [InlineData("no tag", "no tag")]
    public void LinesAreInsertedAboveTheirTagOnceHoweverOftenItIsBuilt(string before, string after)
    {
        File.WriteAllText(Template, before);
        var settings = new AndroidBuildSettings();
        settings.AddGradleElements(AndroidGradleTagType.Dependencies, AndroidSettingUtils.SplitString(" compile 'a' \t\tcompile 'b'"));

        AndroidSettingUtils.AddGradleElements(settings.AndroidGradleElements);
        AndroidSettingUtils.AddGradleElements(settings.AndroidGradleElements);

        Assert.Equal(after, File.ReadAllText(Template));
    }

    [Fact]
    public void PathsThatLeaveTheDataFolderAreRefused()
    {
        var neighbour = Directory.CreateDirectory(Path.Combine(folder, "data2")).FullName;
        var outside = Path.Combine(neighbour, "build.gradle");
        File.WriteAllText(outside, Tag);
        File.WriteAllText(Template, Tag);
        List<string> paths = ["../data2/build.gradle", "Plugins/../../data2/build.gradle", outside];
        if (!OperatingSystem.IsWindows())
        {
            Directory.CreateSymbolicLink(Path.Combine(AndroidSettingUtils.DataFolder, "link"), neighbour);
            paths.Add("link/build.gradle");
        }

        Assert.All(paths, path => Assert.Throws<ArgumentException>(() => AndroidSettingUtils.PutTextByTag(Tag, "line", path)));
        Assert.Throws<ArgumentException>(() => AndroidSettingUtils.GetAllFilesInDirectory("..", "*"));
        Assert.Throws<ArgumentException>(() => AndroidSettingUtils.GetAllFilesInDirectory(".", "../data2/*"));
        Assert.Equal([Path.GetFullPath(Template)], AndroidSettingUtils.GetAllFilesInDirectory(".", "*.gradle"));
        Assert.Equal(Tag, File.ReadAllText(outside));
    }

    [Fact]
    public void DigitsInManifestEntriesAreEscapedOnce()
    {
        var settings = new AndroidBuildSettings { AndroidManifestElements = [new(contentFormat: "{0} {1}"), new(contentFormat: "{0}")] };
        settings.SetKeysToManifest([]);
        Assert.Equal("{0} {1}", settings.AndroidManifestElements[0].Content);

        settings.SetKeysToManifest(["123", "fb1"]);

        Assert.Equal([@"\u0031\u0032\u0033 fb1", @"\u0031\u0032\u0033"], settings.AndroidManifestElements.Select(element => element.Content));
    }
}
