using Content.Building;
using Engine.Formats;
using Modules.Match3;
using Modules.Match3.Notation;
using static Modules.Match3.Match3LevelsManager;

namespace Content.Levels;

/// <summary>Checks the levels and packs them in the form that "info.json" chooses.</summary>
sealed class LevelsPacker : IPacker
{
    public const string Folder = "content/levels";

    const string Extension = ".bytes";

    /// <summary>The code that determines a packed level's format and validity.</summary>
    static readonly string[] code = ["tools/Content/Levels", "src/Match3", "src/Engine/Storage"];

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var files = sources.Files(Folder);
        if (files.Count == 0)
            yield break;

        var key = sources.KeyWithCode(code);
        foreach (var file in files)
            key.Add(sources.ResourcePath(Folder, file)).AddFile(file);
        yield return new Product("levels", key, output => Pack(output, sources));
    }

    static void Pack(ProductOutput output, SourceTree sources)
    {
        Match3Assets.Register();
        var info = new JsonSource<LevelsInfo>(Path.Combine(sources.PathOf(Folder), "info.json")).Value;
        var expected = new ExpectedFindings(Path.Combine(sources.PathOf(Folder), "expected-findings.json"));
        Add(LevelsInfoPath, LevelPacker.PackInfo(info));

        var mistakes = new List<ContentException>();
        foreach (var branch in Directory.GetDirectories(sources.PathOf(Folder)).Order(StringComparer.Ordinal).Select(Path.GetFileName))
        {
            var number = 0;
            foreach (var file in sources.Files($"{Folder}/{branch}"))
            {
                var path = string.Format(LevelsPath, branch, (++number).ToString("D4"));
                if (!path.EndsWith('/' + Path.GetFileNameWithoutExtension(file), StringComparison.Ordinal))
                    throw new ContentException(file, 1, 1, $"expected levels without a gap: '{Path.GetFileName(path)}{LevelText.Extension}'");

                var level = new LevelSource(file);
                mistakes.AddRange(level.Mistakes(expected[$"{branch}/{number}"]));
                Add(path, LevelPacker.Pack(level.Data, info));
            }
        }
        if (mistakes.Count > 0)
            throw new AggregateException(mistakes);

        void Add(string path, byte[] data)
        {
            output.Entries.data.Add(new DataRecord { path = path, file = output.Write($"data/{path}{Extension}", data) });
            output.Assets.Add(path + Extension);
        }
    }
}
