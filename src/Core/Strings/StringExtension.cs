/*
 * Shortening finds each long run of digits with a regex and rewrites it through one helper, and
 * the character removals all pass through one filter that hands null back as null. The number
 * readers use the invariant culture and answer unreadable input with the caller's default instead
 * of an exception.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Modules.Strings;

/// <summary>Shortens, cleans and searches texts, and reads numbers from them.</summary>
public static partial class StringExtension
{
    public const char UNDERSCORE_SYMBOL = '_';
    public const char ASCII_NL = '\n';
    /// <summary>
    /// Doubles as the lower bound in RemoveCharsControl: characters with a code below the space,
    /// such as tab and carriage return, are dropped there, while the line feed is let through by
    /// name.
    /// </summary>
    public const char ASCII_WS = ' ';

    /// <summary>Shortens every number from 1000 on with k or M, cutting digits off: "1999 and 7" becomes "1.9k and 7".</summary>
    public static string GetShortNumberForm(this string? s) =>
        s is null ? "" : LongNumber().Replace(s, match => Shorten(match.Value));

    /// <summary>"PascalCase" becomes "pascal_case".</summary>
    public static string PascalToSnakeCase(this string s)
    {
        var snake = new StringBuilder();
        foreach (var letter in s)
        {
            // The length test keeps an underscore from leading the result. Each capital starts a
            // word of its own, so "ABTest" becomes "a_b_test".
            if (char.IsUpper(letter) && snake.Length > 0)
                snake.Append(UNDERSCORE_SYMBOL);
            snake.Append(char.IsUpper(letter) ? char.ToLowerInvariant(letter) : letter);
        }
        return snake.ToString();
    }

    public static string ReplaceLastOccurrence(this string source, string find, string replace)
    {
        var index = source.LastIndexOf(find, StringComparison.Ordinal);
        return index < 0 ? source : source.Remove(index, find.Length).Insert(index, replace);
    }

    /// <summary>Removes control characters except line feeds.</summary>
    [return: NotNullIfNotNull(nameof(s))]
    public static string? RemoveCharsControl(this string? s) => s.Keep(letter => letter is ASCII_NL or >= ASCII_WS);

    [return: NotNullIfNotNull(nameof(s))]
    public static string? RemoveChars(this string? s, char removeChar) => s.Keep(letter => letter != removeChar);

    [return: NotNullIfNotNull(nameof(s))]
    public static string? RemoveCharsNewline(this string? s) => s.RemoveChars(ASCII_NL);

    [return: NotNullIfNotNull(nameof(s))]
    public static string? RemoveCharsWhiteSpace(this string? s) => s.RemoveChars(ASCII_WS);

    public static float ParseFloat(this string? str, float defaultValue = 0) =>
        float.TryParse(str, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static int ParseInt(this string? str, int defaultValue = 0) =>
        int.TryParse(str, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static ushort ParseUShort(this string? str, ushort defaultValue = 0) =>
        ushort.TryParse(str, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? s) => string.IsNullOrEmpty(s);

    /// <summary>The index of the first character that the callback accepts, or -1.</summary>
    public static int IndexOf(this string s, Predicate<char> callback) => Array.FindIndex(s.ToCharArray(), callback);

    /// <summary>The index of the last character that the callback accepts, or -1.</summary>
    public static int LastIndexOf(this string s, Predicate<char> callback) => Array.FindLastIndex(s.ToCharArray(), callback);

    [return: NotNullIfNotNull(nameof(s))]
    static string? Keep(this string? s, Func<char, bool> isKept) => s is null ? null : string.Concat(s.Where(isKept));

    static string Shorten(string digits)
    {
        // The regex guarantees at least four digits, so something is left before the cut. Up to
        // six digits lose three and get k: "12345" gives "12.3k". From seven digits on, six go and
        // M follows: "1234567" gives "1.2M".
        var (cut, suffix) = digits.Length < 7 ? (3, "k") : (6, "M");
        var whole = digits[..^cut];
        var decimalDigit = digits[^cut];
        // The decimal digit appears only beside one or two whole digits, and only if it is not 0:
        // "123456" gives "123k" and "1000" gives "1k".
        return whole.Length <= 2 && decimalDigit != '0' ? $"{whole}.{decimalDigit}{suffix}" : whole + suffix;
    }

    [GeneratedRegex("[0-9]{4,}")]
    private static partial Regex LongNumber();
}
