using Content.Building;
using Content.Portraits;
using Content.Skeletons;

namespace Content.Pictures;

/// <summary>Packs the drawings of each folder in "art" into an atlas of its own, and large ones alone.</summary>
sealed class PicturePacker : IPacker
{
    const string Folder = "art";
    const string FolderFile = "folder.json";

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        foreach (var settings in sources.Files(Folder, "*.json").Where(file => Path.GetFileName(file) is not (FolderFile or SkeletonPacker.FileName)))
            if (!File.Exists(Path.ChangeExtension(settings, "svg")))
                throw new ContentException(settings, 1, 1,
                    $"expected a picture '{Path.GetFileNameWithoutExtension(settings)}.svg' beside it, whose settings it holds");

        var code = sources.KeyWithCode("tools/Content/Pictures").ToString();
        var people = new EmbeddedPortraits(sources);
        foreach (var folder in sources.Files(Folder, "*.svg").GroupBy(file => Path.GetDirectoryName(file)!))
            foreach (var product in PlanFolder(sources, folder.Key, folder, code, people))
                yield return product;
    }

    static IEnumerable<Product> PlanFolder(SourceTree sources, string folder, IEnumerable<string> files, string code, EmbeddedPortraits people)
    {
        var defaults = SettingsOf<FolderSettings>(Path.Combine(folder, FolderFile));
        var pictures = files.Select(file => ReadPicture(file, sources.ResourcePath(Folder, file), defaults, people)).ToList();

        foreach (var picture in pictures.Where(picture => picture.StandsAlone))
            yield return new Product($"picture {picture.Path}", picture.AddTo(new SourceKey().Add(code)), output =>
            {
                if (picture.IsSheet)
                    Atlas.Write(output, picture.Path, picture.Density, picture.DrawTiles());
                else
                    Atlas.WriteAlone(output, picture);
            });

        var together = pictures.Where(picture => !picture.StandsAlone).ToList();
        if (together.Count == 0)
            yield break;

        var name = Path.GetRelativePath(sources.PathOf(Folder), folder).Replace('\\', '/');
        var key = together.Aggregate(new SourceKey().Add(code), (sum, picture) => picture.AddTo(sum));
        yield return new Product($"atlas {name}", key, output => Atlas.Write(output, name, defaults.density,
            [.. together.AsParallel().AsOrdered().Select(picture => picture.Draw())], defaults.staysLoaded ?? false));
    }

    /// <summary>One drawing with its settings, outside of any build.</summary>
    public static Picture ReadPicture(string file) =>
        ReadPicture(file, file, SettingsOf<FolderSettings>(Path.Combine(Path.GetDirectoryName(file)!, FolderFile)));

    static Picture ReadPicture(string file, string path, FolderSettings defaults, EmbeddedPortraits? people = null) =>
        new(path, new SvgSource(file) { People = people }, SettingsOf<PictureSettings>(Path.ChangeExtension(file, "json")), defaults);

    /// <summary>Settings are optional: without a file everything has its default.</summary>
    static T SettingsOf<T>(string file)
        where T : PictureSettings, new()
    {
        if (!File.Exists(file))
            return new T();

        var source = new JsonSource<T>(file);
        if (source.Value.pivot is { Length: not 2 })
            throw source.Mistake("pivot", "expected two fractions: from the left and from below");
        if (source.Value.border is { Length: not 4 })
            throw source.Mistake("border", "expected four lengths: left, bottom, right, top");
        return source.Value;
    }
}
