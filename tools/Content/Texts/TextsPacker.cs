using Content.Building;
using Engine.Formats;

namespace Content.Texts;

/// <summary>
/// Packs the texts of each language, and checks that it has the same terms as English. "en.json" holds the language's name; more terms
/// may be in files by feature, such as "en.shop.json".
/// </summary>
sealed class TextsPacker : IPacker
{
    public const string Folder = "content/texts";

    const string Reference = "en";

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var languages = sources.Files(Folder, "*.json").ToLookup(file => Path.GetFileName(file).Split('.')[0]);
        var code = languages[Reference].Aggregate(sources.KeyWithCode("tools/Content/Texts"), (sum, file) => sum.AddFile(file)).ToString();
        foreach (var language in languages)
        {
            var key = language.Aggregate(new SourceKey().Add(code), (sum, file) => sum.AddFile(file));
            yield return new Product($"texts {language.Key}", key, output => Pack(output, language, languages[Reference]));
        }
    }

    static void Pack(ProductOutput output, IGrouping<string, string> language, IEnumerable<string> reference)
    {
        var main = Path.Combine(Path.GetDirectoryName(language.First())!, language.Key + ".json");
        if (!language.Contains(main))
            throw new ContentException(language.First(), 1, 1, $"expected '{Path.GetFileName(main)}' beside it, which names the language");

        var source = new JsonSource<TextsRecord>(main);
        var texts = source.Value;
        if (texts.code != language.Key)
            throw source.Mistake("code", $"expected the file's own name as code: '{language.Key}'");

        var expected = reference.SelectMany(file => new JsonSource<TextsRecord>(file).Value.terms.Keys).ToHashSet();
        texts.terms = [];
        foreach (var file in language)
            AddTerms(file, texts.terms, expected);
        if (expected.Except(texts.terms.Keys).ToList() is { Count: > 0 } missing)
            throw source.Mistake("terms", $"expected all terms of the English texts; missing: {string.Join(", ", missing)}");

        output.Entries.texts.Add(output.WriteRecord($"texts/{texts.code}.json", texts));
    }

    static void AddTerms(string file, Dictionary<string, string> terms, HashSet<string> expected)
    {
        var source = new JsonSource<TextsRecord>(file);
        foreach (var (term, text) in source.Value.terms)
            if (!expected.Contains(term))
                throw source.Mistake($"terms['{term}']", $"expected a term of the English texts instead of '{term}'");
            else if (!terms.TryAdd(term, text))
                throw source.Mistake($"terms['{term}']", $"expected a unique term: '{term}' is also in another file");
    }
}
