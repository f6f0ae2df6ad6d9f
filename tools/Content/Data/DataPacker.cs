using Content.Building;
using Content.Clips;
using Content.Levels;
using Content.Texts;
using Engine.Formats;
using Modules.Story;
using Newtonsoft.Json.Linq;
using Screenplay;

namespace Content.Data;

/// <summary>Copies the remaining files of "content", such as tables and effects, for the game to read itself.</summary>
sealed class DataPacker : IPacker
{
    const string Folder = "content";

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var code = sources.KeyWithCode("tools/Content/Data").ToString();
        string[] others = [TextsPacker.Folder, ClipPacker.Folder, LevelsPacker.Folder, StoryCompiler.Folder];
        foreach (var file in sources.Files(Folder).Except(others.SelectMany(folder => sources.Files(folder))))
            yield return new Product($"data {Path.GetRelativePath(sources.PathOf(Folder), file)}", new SourceKey().Add(code).AddFile(file), output =>
                Pack(output, file, sources.ResourcePath(Folder, file)));
    }

    static void Pack(ProductOutput output, string file, string path)
    {
        var extension = Path.GetExtension(file);
        if (path.StartsWith(StoryFolders.Effects + '/', StringComparison.Ordinal))
            _ = new JsonSource<ParticleEffectData>(file);
        else if (extension == ".json")
            _ = new JsonSource<JToken>(file);

        output.Entries.data.Add(new DataRecord { path = path, file = output.Write($"data/{path}{extension}", File.ReadAllBytes(file)) });
        output.Assets.Add(path + extension);
    }
}
