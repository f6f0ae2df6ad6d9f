using System.Globalization;
using Modules.Saving;

namespace Quenlith.Downloading;

/// <summary>Identifies a version of a bundle. A CRC of 0 is not checked, and a hash of 0 is never taken from the cache.</summary>
public readonly record struct BundleVersion(uint Crc, UInt128 Hash)
{
    /// <summary>Parses the "KEY: VALUE" lines of a bundle's manifest up to the first hash; null if a value is not a number.</summary>
    public static BundleVersion? ParseManifest(string text)
    {
        var crc = "0";
        foreach (var line in text.Split('\n'))
        {
            if (line.Split(':', StringSplitOptions.RemoveEmptyEntries) is not [var key, var value, ..])
                continue;

            if (RemoveWhitespace(key) == "CRC")
                crc = RemoveWhitespace(value);
            else if (RemoveWhitespace(key) == "Hash")
                return Parse(crc, RemoveWhitespace(value));
        }

        return Parse(crc, "0");
    }

    /// <summary>The version that was last downloaded, or null.</summary>
    public static BundleVersion? Stored(string bundleName) =>
        Parse(CustomPlayerPrefs.GetString(BundleCrcKey(bundleName)), CustomPlayerPrefs.GetString(BundleHashKey(bundleName)));

    public static string BundleCrcKey(string bundleName) => bundleName + "_CRC";

    public static string BundleHashKey(string bundleName) => bundleName + "_Hash";

    public static string RemoveWhitespace(string str) => string.Concat(str.Where(letter => !char.IsWhiteSpace(letter)));

    public void Store(string bundleName)
    {
        CustomPlayerPrefs.SetString(BundleCrcKey(bundleName), $"{Crc}", false);
        CustomPlayerPrefs.SetString(BundleHashKey(bundleName), $"{Hash:x32}", false);
    }

    public string ToManifest() => $"CRC: {Crc}\nHash: {Hash:x32}\n";

    static BundleVersion? Parse(string crc, string hash) =>
        uint.TryParse(crc, out var sum) && UInt128.TryParse(hash, NumberStyles.AllowHexSpecifier, null, out var digest) ? new(sum, digest) : null;
}
