using Content.Building;
using Engine.Formats;
using Modules.Story;
using Screenplay;

namespace Content.Stories;

/// <summary>Compiles and checks the screenplays. They are packed last, since they are checked against all that is packed before.</summary>
static class StoriesPacker
{
    const string Extension = ".bytes";

    /// <summary>The code that determines a packed story's format and validity.</summary>
    static readonly string[] code = ["tools/Content/Stories", "tools/Screenplay", "src/Story", "src/Engine/Storage"];

    /// <param name="others">All other products, which are in the packed folder and in the index.</param>
    public static IEnumerable<Product> Plan(SourceTree sources, string packed, ContentIndex index, IEnumerable<Product> others)
    {
        var files = sources.Files(StoryCompiler.Folder, "*" + StoryCompiler.Extension);
        if (files.Count == 0)
            yield break;

        var key = files.Aggregate(sources.KeyWithCode(code), (sum, file) => sum.AddFile(file));
        foreach (var product in others)
            key.Add(product.Key.ToString());
        yield return new Product("stories", key, output => Pack(output, files, StoryAssets.Read(packed, index)));
    }

    static void Pack(ProductOutput output, IReadOnlyList<string> files, StoryAssets assets)
    {
        var stories = StoryCompiler.Compile(files.Select(file => (file, File.ReadAllText(file))), assets);
        var mistakes = stories.SelectMany(story => story.Mistakes).ToList();
        if (mistakes.Count > 0)
            throw new AggregateException(mistakes.Select(mistake => new ContentException(mistake.File, mistake.Line, 1, mistake.Text)));

        foreach (var story in stories)
        {
            var path = StoryScript.PathOf(story.Name);
            var file = output.Write($"data/{path}{Extension}", new StoryScript { Data = story.Script }.Pack());
            output.Entries.data.Add(new DataRecord { path = path, file = file });
            output.Assets.Add(path + Extension);
        }
    }
}
