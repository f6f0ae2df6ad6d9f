using System.Globalization;
using System.Text;
using Modules.Logging;

namespace Quenlith.Services;

/// <summary>An entry for the Android manifest, whose placeholders {0}, {1} and so on are filled when the game is built.</summary>
public sealed class AndroidManifestElement(AndroidManifestParent parent = AndroidManifestParent.Manifest, string contentFormat = "")
{
    const string UNICODE_FORMAT = @"\u{0:X4}";

    public AndroidManifestParent parent = parent;
    public string contentFormat = contentFormat;

    string content = "";

    /// <summary>The filled text; the format while it has not been filled.</summary>
    public string Content => content == "" ? contentFormat : content;

    public static bool IsDigitsOnly(string value) => value.All(char.IsAsciiDigit);

    /// <summary>Escapes each character, so that the manifest treats digits as a string and not as a number.</summary>
    public static string ConvertToUnicode(string value) => string.Concat(
        Encoding.Unicode.GetBytes(value).Where(part => part != 0).Select(part => string.Format(CultureInfo.InvariantCulture, UNICODE_FORMAT, part)));

    /// <summary>Fills the placeholders. Values that consist of digits are escaped first, in the caller's array.</summary>
    public void SetValues(string[]? values)
    {
        if (values is null or [])
        {
            CustomDebug.Log("Values is null");
            return;
        }

        for (var i = 0; i < values.Length; i++)
            if (IsDigitsOnly(values[i]))
                values[i] = ConvertToUnicode(values[i]);
        content = string.Format(CultureInfo.InvariantCulture, contentFormat, [.. values]);
    }
}
