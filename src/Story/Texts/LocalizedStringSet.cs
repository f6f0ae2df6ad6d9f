using Engine;

namespace Modules.Story;

/// <summary>A text of a story in several languages. There is no fallback to another language.</summary>
public class LocalizedStringSet
{
    [Stored] List<LocalizedString> strings = [];

    public LocalizedStringSet() { }

    /// <summary>The same text for all of the languages.</summary>
    public LocalizedStringSet(string? defaultText, IEnumerable<Language> languages) =>
        strings = [.. languages.Select(language => new LocalizedString { locale = language, data = defaultText })];

    public LocalizedStringSet(LocalizedStringSet other) => SetStrings(other);

    public IReadOnlyList<LocalizedString> Strings => strings;

    /// <summary>The text in the story language.</summary>
    public string Current => GetString(StoryLocalizationManager.CurrentLanguage);

    /// <summary>The text in a language; empty if the set has none.</summary>
    public string GetString(Language language) => Find(language)?.data ?? "";

    public void SetString(string? text, Language language)
    {
        if (Find(language) is { } known)
            known.data = text;
        else
            strings.Add(new LocalizedString { locale = language, data = text });
    }

    public void SetStrings(LocalizedStringSet other) => strings.CopyFrom(other.strings, static text => new LocalizedString(text));

    /// <summary>
    /// For authors: whether the main language has a text, or at least an entry while none of the others has a text either.
    /// </summary>
    public bool ContainsLocalization(IEnumerable<Language> checkedLanguages, Language mainLanguage) =>
        Find(mainLanguage) is { } main
        && (!string.IsNullOrEmpty(main.data) || checkedLanguages.All(language => GetString(language) == ""));

    LocalizedString? Find(Language language) => strings.Find(text => text.locale == language);
}
