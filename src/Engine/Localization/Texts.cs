using Engine.Formats;

namespace Engine.Localization;

/// <summary>The texts of the screens by their terms, in the language that is set.</summary>
public static class Texts
{
    static readonly Static<Dictionary<string, TextsRecord>> records = new(() => []);
    static readonly Static<string> language = new(() => "");
    static readonly Static<Action?> changed = new(() => null);

    /// <summary>
    /// Another language was set, or the one that is set got its texts: what is on the screen should look them up again.
    /// </summary>
    public static event Action Changed
    {
        add => changed.Value += value;
        remove => changed.Value -= value;
    }

    public static IReadOnlyCollection<string> Languages => records.Value.Keys;

    /// <summary>By its name: "English". The first language that was added is set until another is.</summary>
    public static string Language
    {
        get => language.Value;
        set
        {
            if (value == language.Value)
                return;
            if (!records.Value.ContainsKey(value))
            {
                Log.Warning($"There are no texts in '{value}'");
                return;
            }
            language.Value = value;
            RaiseChanged();
        }
    }

    /// <summary>Takes the texts of a language, in place of those that it had.</summary>
    public static void Add(TextsRecord texts)
    {
        records.Value[texts.language] = texts;
        if (language.Value == "")
            Language = texts.language;
        else if (language.Value == texts.language)
            RaiseChanged();
    }

    /// <summary>The text of a term in the language that is set, or null.</summary>
    public static string? Find(string term) => Find(term, language.Value);

    /// <summary>The text of a term in any of the languages, or null.</summary>
    public static string? Find(string term, string language) =>
        records.Value.TryGetValue(language, out var texts) ? texts.terms.GetValueOrDefault(term) : null;

    static void RaiseChanged() => Listeners.Call(changed.Value, "the language", listener => listener());
}
