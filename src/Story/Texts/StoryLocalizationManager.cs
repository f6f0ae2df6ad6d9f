using Engine;
using Modules.Logging;

namespace Modules.Story;

/// <summary>The language of story texts, which is separate from the localization of the screens.</summary>
public static class StoryLocalizationManager
{
    static readonly Static<Language> currentLanguage = new(() => Language.English);
    static readonly Static<Action<Language>?> currentLanguageChanged = new(() => null);

    /// <summary>Raised at every switch, also to the same language. Widgets refresh their texts on it.</summary>
    public static event Action<Language> CurrentLanguageChanged
    {
        add => currentLanguageChanged.Value += value;
        remove => currentLanguageChanged.Value -= value;
    }

    public static Language CurrentLanguage => currentLanguage.Value;

    public static void SwitchLanguage(Language language)
    {
        currentLanguage.Value = language;
        currentLanguageChanged.Value?.Invoke(language);
    }

    /// <summary>Chooses a language by its English name.</summary>
    public static void SwitchLanguage(string name)
    {
        if (Enum.GetNames<Language>().Contains(name))
            SwitchLanguage(Enum.Parse<Language>(name));
        else
            CustomDebug.LogError($"Language {name} is not supported.");
    }
}
