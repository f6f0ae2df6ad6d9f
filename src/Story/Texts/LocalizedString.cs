namespace Modules.Story;

/// <summary>A text of a story in one language.</summary>
public class LocalizedString
{
    public Language locale = Language.Russian;
    public string? data = "";

    public LocalizedString() { }

    public LocalizedString(LocalizedString other)
    {
        locale = other.locale;
        data = other.data;
    }
}
