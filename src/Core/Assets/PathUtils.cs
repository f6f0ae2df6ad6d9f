using Engine.Platform;
using Modules.Logging;

namespace Modules.Assets;

/// <summary>Builds paths to packed files, takes paths apart, and finds files by the end of their path.</summary>
public static class PathUtils
{
    public const string CSV_EXTENSION = "csv";
    public const string PNG_EXTENSION = "png";
    public const string CAF_EXTENSION = "caf";
    public const char CHAR_DOT = '.';
    public const string WWW_FILE_PREFIX = "file://";
    public const string WWW_JAR_PREFIX = "jar:";

    static readonly char[] PATH_SEPARATORS = ['/', '\\'];

    /// <summary>The folder of the packed files that are read by their path.</summary>
    public static string GetDataRoot() => Application.StreamingFolder;

    public static string GetStreamingAssetsFile(string fileName, string? extension = null)
    {
        var path = AppendPathComponent(GetDataRoot(), fileName);
        return extension is null ? path : AppendPathExtension(path, extension);
    }

    public static string GetStreamingAssetsCsv(string fileName) => GetStreamingAssetsFile(fileName, CSV_EXTENSION);

    public static string GetStreamingAssetsPng(string fileName) => GetStreamingAssetsFile(fileName, PNG_EXTENSION);

    public static string GetStreamingAssetsCaf(string fileName) => GetStreamingAssetsFile(fileName, CAF_EXTENSION);

    public static string AppendPathComponent(string str, string component) => Path.Combine(str, component);

    public static string AppendPathExtension(string str, string extension) => $"{str}.{extension}";

    public static string AppendWwwFilePrefix(string str) => Prefix(str, WWW_FILE_PREFIX);

    public static string AppendWwwJarPrefix(string str) => Prefix(str, WWW_JAR_PREFIX);

    /// <summary>The text before the last folder separator, or empty if there is none. A trailing separator is ignored.</summary>
    public static string RemoveLastPathComponent(string str) => Before(str, Path.DirectorySeparatorChar);

    /// <summary>The text before the last dot, or empty if there is none. A trailing dot is ignored.</summary>
    public static string RemovePathExtension(string str) => Before(str, CHAR_DOT);

    /// <summary>The text in double quotes. Inner quotes are not escaped, so never build a command line with it.</summary>
    public static string ShellString(string str) => $"\"{str}\"";

    /// <summary>The path with this system's separators, and without those at its ends.</summary>
    public static string ValidatePathSeparators(string s) =>
        string.Join(Path.DirectorySeparatorChar, s.Split(PATH_SEPARATORS, StringSplitOptions.RemoveEmptyEntries));

    /// <summary>The first packed file or folder whose path ends with the pattern, or the empty string.</summary>
    public static string FindPathByPattern(string pattern, PathPatternType type)
    {
        var path = ValidatePathSeparators(pattern);
        var root = Application.ContentFolder;
        if (path == "" || !Directory.Exists(root))
            return "";

        var name = Path.GetFileName(path);
        IEnumerable<string> matches;
        switch (type)
        {
            case PathPatternType.Directory:
                matches = Directory.EnumerateDirectories(root, name, SearchOption.AllDirectories)
                    .Where(directory => IsDirectoryInDirectoriesPattern(directory, path));
                break;
            case PathPatternType.File:
                matches = Directory.EnumerateFiles(root, name, SearchOption.AllDirectories)
                    .Where(file => IsDirectoryInDirectoriesPattern(Path.GetDirectoryName(file)!, RemoveLastPathComponent(path)));
                break;
            default:
                CustomDebug.LogWarning("Unknown path pattern type!");
                return "";
        }

        var found = matches.Take(2).ToArray();
        if (found.Length > 1)
            CustomDebug.LogWarning($"Found multiple paths with pattern: {pattern}. It may leads to inconsistent results!");
        return found.FirstOrDefault("");
    }

    /// <summary>Whether the folder and its parents are named like the parts of the pattern, counted from the end.</summary>
    public static bool IsDirectoryInDirectoriesPattern(string directory, string pattern)
    {
        var names = directory.Split(Path.DirectorySeparatorChar);
        var wanted = pattern.Split(Path.DirectorySeparatorChar, StringSplitOptions.RemoveEmptyEntries);
        return names.AsSpan().EndsWith(wanted);
    }

    static string Prefix(string text, string prefix) => text.Contains(prefix, StringComparison.Ordinal) ? text : prefix + text;

    static string Before(string text, char separator)
    {
        var index = text.Length < 2 ? -1 : text.LastIndexOf(separator, text.Length - 2);
        return index > 0 ? text[..index] : "";
    }
}
