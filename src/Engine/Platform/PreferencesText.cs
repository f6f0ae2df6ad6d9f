namespace Engine.Platform;

/// <summary>
/// The text of a preferences file: the checksum of all that follows it, then a <see cref="PreferencesLine"/> for each entry.
/// </summary>
static class PreferencesText
{
    public static string Format(Dictionary<string, object> values)
    {
        var entries = string.Concat(values.Select(entry => PreferencesLine.Write(entry.Key, entry.Value) + "\n"));
        return FirstLine(entries) + entries;
    }

    /// <summary>Whether nothing in the text is damaged or missing.</summary>
    public static bool IsWhole(string text)
    {
        var firstLine = text.IndexOf('\n') + 1;
        return firstLine > 0 && text[..firstLine] == FirstLine(text.AsSpan(firstLine));
    }

    /// <summary>The values of all undamaged entries.</summary>
    public static Dictionary<string, object> Parse(string text)
    {
        var values = new Dictionary<string, object>();
        foreach (var line in text.Split('\n'))
            if (PreferencesLine.TryRead(line, out var key, out var value))
                values[key] = value;
        return values;
    }

    static string FirstLine(ReadOnlySpan<char> entries) => $"{PreferencesLine.Checksum(entries):x8}\n";
}
