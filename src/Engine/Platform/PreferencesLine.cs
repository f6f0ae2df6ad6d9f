using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Engine.Platform;

/// <summary>
/// One entry of a preferences file: "checksum kind key=value", all in plain ASCII. The kind is "int", "float" or "text".
/// </summary>
static partial class PreferencesLine
{
    const int ChecksumLength = 8;

    public static string Write(string key, object value)
    {
        var content = value switch
        {
            int number => $"int {Escape(key)}={number.ToString(CultureInfo.InvariantCulture)}",
            float number => $"float {Escape(key)}={number.ToString("R", CultureInfo.InvariantCulture)}",
            _ => $"text {Escape(key)}={Escape((string)value)}",
        };
        return $"{Checksum(content):x8} {content}";
    }

    /// <summary>Parses a line. Returns false if it is damaged.</summary>
    public static bool TryRead(string line, [NotNullWhen(true)] out string? key, [NotNullWhen(true)] out object? value)
    {
        key = null;
        value = null;
        if (line.Length <= ChecksumLength || line[ChecksumLength] != ' ')
            return false;
        var content = line.AsSpan(ChecksumLength + 1);
        var isNumber = uint.TryParse(line.AsSpan(0, ChecksumLength), NumberStyles.AllowHexSpecifier, null, out var sum);
        if (!isNumber || sum != Checksum(content))
            return false;

        var space = content.IndexOf(' ');
        var equals = content.IndexOf('=');
        var text = Unescape(content[(equals + 1)..].ToString());
        key = Unescape(content[(space + 1)..equals].ToString());
        value = content[..space] switch
        {
            "int" => int.Parse(text, CultureInfo.InvariantCulture),
            "float" => float.Parse(text, CultureInfo.InvariantCulture),
            "text" => text,
            _ => null,
        };
        return value is not null;
    }

    public static uint Checksum(ReadOnlySpan<char> content)
    {
        var sum = uint.MaxValue;
        foreach (var character in content)
            sum = BitOperations.Crc32C(sum, (byte)character);
        return sum;
    }

    static string Escape(string text)
    {
        var escaped = new StringBuilder(text.Length);
        foreach (var character in text)
            if (character is >= ' ' and <= '~' and not ('\\' or '='))
                escaped.Append(character);
            else
                escaped.Append('\\').Append(((int)character).ToString("x4", CultureInfo.InvariantCulture));
        return escaped.ToString();
    }

    static string Unescape(string text) =>
        EscapedLetter().Replace(text, match => ((char)Convert.ToInt32(match.Groups[1].Value, 16)).ToString());

    [GeneratedRegex(@"\\([0-9a-f]{4})")]
    private static partial Regex EscapedLetter();
}
