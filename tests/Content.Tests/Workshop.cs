using Content.Building;
using Content.Pictures;
using Engine.Formats;
using Newtonsoft.Json;
using StbImageSharp;

namespace Content.Tests;

/// <summary>A repository with a few sources of its own, for as long as a test runs.</summary>
sealed class Workshop : IDisposable
{
    readonly DirectoryInfo root = Directory.CreateTempSubdirectory("content");

    public string Packed => Path.Combine(root.FullName, "packed");

    public string PathOf(string file) => Path.Combine(root.FullName, file);

    public Workshop Write(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(file))!);
        File.WriteAllText(PathOf(file), text);
        return this;
    }

    /// <summary>Writes a drawing of one size with some shapes in it.</summary>
    public Workshop Draw(string file, int width, int height, string shapes) =>
        Write(file, $"""<svg xmlns="http://www.w3.org/2000/svg" width="{width}" height="{height}">{shapes}</svg>""");

    public ContentBuild Build(params IPacker[] packers)
    {
        var build = new ContentBuild(root.FullName, Packed) { Packers = packers.Length > 0 ? packers : [new PicturePacker()] };
        build.Run();
        return build;
    }

    /// <summary>Packs the drawings, which must be right, and gives an atlas back.</summary>
    public (AtlasRecord Atlas, ImageResult Texture) PackAtlas(string name)
    {
        Assert.Empty(Build().Mistakes);
        var atlas = JsonConvert.DeserializeObject<AtlasRecord>(File.ReadAllText(Path.Combine(Packed, "atlases", name + ".json")))!;
        return (atlas, ImageResult.FromMemory(File.ReadAllBytes(Path.Combine(Packed, atlas.texture)), ColorComponents.RedGreenBlueAlpha));
    }

    public void Dispose() => root.Delete(recursive: true);
}
