namespace Modules.Strings;

/// <summary>Version numbers from their text, and the values of an enumeration. Not used by the game.</summary>
public static class BaseExtension
{
    /// <summary>Reads two to four numbers with dots between them; anything else is an error.</summary>
    public static Version ToVersion(this string text) => Version.Parse(text);

    /// <summary>All declared values in ascending order.</summary>
    public static T[] GetEnumValues<T>() where T : struct, Enum => [.. Enum.GetValues<T>().Order()];
}
