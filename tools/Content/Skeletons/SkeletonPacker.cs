using Content.Building;
using Engine.Formats;

namespace Content.Skeletons;

/// <summary>Packs the figures: each has a folder with its parts as drawings and a "skeleton.json" written by hand.</summary>
sealed class SkeletonPacker : IPacker
{
    public const string FileName = "skeleton.json";

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var files = sources.Files("art", FileName);
        if (files.Count == 0)
            yield break;

        var pictures = sources.Files("art", "*.svg").Select(picture => sources.ResourcePath("art", picture)).ToHashSet();
        var code = pictures.Order(StringComparer.Ordinal)
            .Aggregate(sources.KeyWithCode("tools/Content/Skeletons"), (sum, picture) => sum.Add(picture)).ToString();
        foreach (var file in files)
        {
            var path = Path.GetDirectoryName(sources.ResourcePath("art", file))!.Replace('\\', '/');
            yield return new Product($"skeleton {path}", new SourceKey().Add(code).AddFile(file), output => Pack(output, file, path, pictures));
        }
    }

    static void Pack(ProductOutput output, string file, string path, HashSet<string> pictures)
    {
        var skeleton = Read(file, path, pictures);
        output.Entries.skeletons.Add(output.WriteRecord($"skeletons/{path}.json", skeleton));
        output.Assets.Add(path + ".json");
    }

    /// <summary>A part without a sprite of its own is the drawing of its name beside the description.</summary>
    public static SkeletonRecord Read(string file, string path, IReadOnlySet<string> pictures)
    {
        var source = new JsonSource<SkeletonRecord>(file);
        var skeleton = source.Value;
        skeleton.path = path;
        foreach (var part in skeleton.skins.SelectMany(skin => skin.attachments).Where(part => part.sprite == ""))
            part.sprite = $"{path}/{part.name}";

        new SkeletonCheck(source, pictures).Run();
        return skeleton;
    }
}
