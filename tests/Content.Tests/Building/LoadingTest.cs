using Content.Clips;
using Content.Data;
using Content.Pictures;
using Content.Skeletons;
using Engine;
using Engine.Animation;
using Newtonsoft.Json;

namespace Content.Tests.Building;

public class LoadingTest : GameTest
{
    [Fact]
    public void TheEngineLoadsEveryAssetOfTheTableByItsName()
    {
        using var workshop = new Workshop()
            .Write("content/clips/nod.json", """{ "duration": 1, "curves": [{ "property": "rotation", "keys": [{ "time": 0.5, "value": 3 }] }] }""")
            .Write("content/stories/one.json", "{}");
        foreach (var file in Repository.Sources.Files("art/Skeletons/mouse"))
            workshop.Write(Path.GetRelativePath(Repository.Sources.Root, file), File.ReadAllText(file));
        Assert.Empty(workshop.Build(new PicturePacker(), new SkeletonPacker(), new ClipPacker(), new DataPacker()).Mistakes);

        PackedContent.Open(workshop.Packed);

        var table = JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(Path.Combine(workshop.Packed, AssetTable.FileName)))!;
        Assert.Equal("Resources/Skeletons/mouse/head.png", table["Skeletons/mouse/head"]);
        Assert.All(table.Keys, name => Assert.NotNull(Resources.Find<Asset>(name)));

        var mouse = Resources.Find<SkeletonData>("Skeletons/mouse")!;
        Assert.Equal(["default", "hat", "scarf"], mouse.Skins.Select(skin => skin.Name));
        Assert.Equal("greet", Assert.Single(mouse.FindAnimation("wave")!.Events).name);
    }

    [Fact]
    public void ABrokenFileTakesNoOtherWithIt()
    {
        using var workshop = new Workshop();
        foreach (var name in new[] { "bow", "nod", "turn" })
            workshop.Write($"content/clips/{name}.json", """{ "duration": 1, "curves": [] }""");
        Assert.Empty(workshop.Build(new ClipPacker()).Mistakes);
        var files = Directory.GetFiles(workshop.Packed, "*.json", SearchOption.AllDirectories);
        File.Delete(files.Single(file => Path.GetFileName(file) == "bow.json"));
        File.WriteAllText(files.Single(file => Path.GetFileName(file) == "nod.json"), "{ torn");

        PackedContent.Open(workshop.Packed);

        Assert.Equal(2, log.Entries.Count(entry => entry.Level == LogLevel.Error));
        Assert.Single(Resources.LoadAll<AnimationClip>(""), clip => clip.Name.EndsWith("turn", StringComparison.Ordinal));
    }

    [Fact]
    public void AMissingFolderIsNamed()
    {
        using var workshop = new Workshop().Write("content/platform/store.json", "{}");
        Assert.Empty(workshop.Build(new DataPacker()).Mistakes);
        var platform = Path.Combine(workshop.Packed, "data", "platform");
        Directory.Delete(platform, recursive: true);

        var fault = Assert.Throws<ArgumentException>(() => PackedContent.Open(workshop.Packed));

        Assert.Contains($"there is no '{platform}'", fault.Message);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("""{ "atlases": ["torn""")]
    public void ADamagedTableOfContentsIsNamed(string text)
    {
        var file = Path.Combine(folder, "content.json");
        File.WriteAllText(file, text);

        var fault = Assert.Throws<InvalidDataException>(() => PackedContent.Open(folder));

        Assert.Contains($"'{file}' is damaged", fault.Message);
    }
}
