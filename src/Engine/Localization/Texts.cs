using Engine.Formats;

namespace Engine.Localization;

/// <summary>The localized texts, looked up by term in the current language.</summary>
public static class Texts
{
    static readonly Static<Dictionary<string, TextsRecord>> records = new(() => []);
    static readonly Static<string> language = new(() => "");
    static readonly Static<Action?> changed = new(() => null);

    /// <summary>Raised when the language or its texts change.</summary>
    public static event Action Changed
    {
        add => changed.Value += value;
        remove => changed.Value -= value;
    }

    public static IReadOnlyCollection<string> Languages => records.Value.Keys;

    /// <summary>The current language by name, such as "English". Defaults to the first one added.</summary>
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

    /// <summary>Adds or replaces the texts of a language.</summary>
    public static void Add(TextsRecord texts)
    {
        records.Value[texts.language] = texts;
        if (language.Value == "")
            Language = texts.language;
        else if (language.Value == texts.language)
            RaiseChanged();
    }

    /// <summary>The text of a term in the current language, or null.</summary>
    public static string? Find(string term) => Find(term, language.Value);

    /// <summary>The text of a term in the given language, or null.</summary>
    public static string? Find(string term, string language) =>
        records.Value.TryGetValue(language, out var texts) ? texts.terms.GetValueOrDefault(term) : null;

    static void RaiseChanged() => Listeners.Call(changed.Value, "the language", listener => listener());
}
