using Content.Data;
using Content.Pictures;
using Engine.Formats;
using Newtonsoft.Json;

namespace Content.Tests.Building;

public sealed class RebuildTest : IDisposable
{
    const string Square = "<rect width='9' height='9'/>";

    readonly Workshop workshop = new Workshop()
        .Draw("art/A/a.svg", 9, 9, Square)
        .Draw("art/B/b.svg", 9, 9, Square)
        .Write("content/Levels/1.json", "{}");

    public void Dispose() => workshop.Dispose();

    [Fact]
    public void OnlyWhatChangedIsMadeAgain()
    {
        Assert.Equal(["atlas A", "atlas B", "data Levels/1.json"], Rebuild());
        Assert.Empty(Rebuild());

        workshop.Draw("art/A/a.svg", 9, 9, Square + Square);
        Assert.Equal(["atlas A"], Rebuild());

        workshop.Write("art/B/folder.json", """{ "pixelsPerUnit": 2 }""");
        Assert.Equal(["atlas B"], Rebuild());

        File.Delete(Path.Combine(workshop.Packed, "atlases/B.png"));
        Assert.Equal(["atlas B"], Rebuild());
    }

    [Fact]
    public void WhatHasNoSourceLeftIsGone()
    {
        Rebuild();
        File.Delete(workshop.PathOf("art/B/b.svg"));
        Assert.Empty(Rebuild());

        var index = JsonConvert.DeserializeObject<ContentIndex>(File.ReadAllText(Path.Combine(workshop.Packed, ContentIndex.FileName)))!;
        Assert.Equal(["atlases/A.json"], index.atlases);
        Assert.False(File.Exists(Path.Combine(workshop.Packed, "atlases/B.png")));
        Assert.Contains("Levels/1", File.ReadAllText(Path.Combine(workshop.Packed, "StreamingAssets/guids")));
    }

    IEnumerable<string> Rebuild()
    {
        var build = workshop.Build(new PicturePacker(), new DataPacker());
        Assert.Empty(build.Mistakes);
        return build.Made.Order();
    }
}
