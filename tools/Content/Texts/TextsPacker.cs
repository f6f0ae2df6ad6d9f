using Content.Building;
using Engine.Formats;

namespace Content.Texts;

/// <summary>Packs the texts of each language, after a look at whether they say all that the English ones do.</summary>
sealed class TextsPacker : IPacker
{
    public const string Folder = "content/texts";

    const string Reference = "en";

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var files = sources.Files(Folder, "*.json");
        if (files.Count == 0)
            yield break;

        var reference = files.SingleOrDefault(file => CodeOf(file) == Reference)
            ?? throw new ContentException(files[0], 1, 1, $"expected '{Reference}.json' beside it");
        var code = sources.KeyWithCode("tools/Content/Texts").AddFile(reference).ToString();
        foreach (var file in files)
            yield return new Product($"texts {CodeOf(file)}", new SourceKey().Add(code).AddFile(file), output => Pack(output, file, reference));
    }

    static void Pack(ProductOutput output, string file, string reference)
    {
        var source = new JsonSource<TextsRecord>(file);
        var texts = source.Value;
        if (texts.code != CodeOf(file))
            throw source.Mistake("code", $"expected the file's own name as code: '{CodeOf(file)}'");

        var expected = new JsonSource<TextsRecord>(reference).Value.terms;
        foreach (var term in texts.terms.Keys.Except(expected.Keys))
            throw source.Mistake($"terms['{term}']", $"expected a term of the English texts instead of '{term}'");
        if (expected.Keys.Except(texts.terms.Keys).ToList() is { Count: > 0 } missing)
            throw source.Mistake("terms", $"expected all terms of the English texts; missing: {string.Join(", ", missing)}");

        output.Entries.texts.Add(output.WriteRecord($"texts/{texts.code}.json", texts));
    }

    static string CodeOf(string file) => Path.GetFileNameWithoutExtension(file);
}
