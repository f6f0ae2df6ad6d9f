using System.Globalization;
using Engine;
using Modules.Match3;

namespace Quenlith.Downloading.LevelManifest;

/// <summary>One level of a manifest. Two entries are equal when number, hash and format match.</summary>
public sealed class Level : IEquatable<Level>
{
    public const int DigitsCount = 4;
    public const string ExtensionText = ".pml";
    public const string ExtensionBinary = ".bytes";

    [Stored] UpdateSeverityType updateSeverity;
    [Stored] int levelNumber = 1;
    [Stored] string hash = "";
    [Stored] bool isBinary;
    [Stored] Compression compression;

    public Level() { }

    public Level(int levelNumber, string hash, bool isBinary, UpdateSeverityType updateSeverity, Compression compression)
    {
        this.levelNumber = levelNumber;
        this.hash = hash;
        this.isBinary = isBinary;
        this.updateSeverity = updateSeverity;
        this.compression = compression;
    }

    public UpdateSeverityType UpdateSeverity => updateSeverity;
    public int LevelNumber => levelNumber;
    public string Hash => hash;
    public bool IsBinary => isBinary;
    public Compression Compression => compression;

    public static string NameByNumber(int levelNumber, bool isBinary) => $"level-{levelNumber:D4}{(isBinary ? ExtensionBinary : ExtensionText)}";

    public static bool IsTextFile(string filename) => filename.EndsWith(ExtensionText, StringComparison.Ordinal);

    public static bool IsBinaryFile(string filename) => filename.EndsWith(ExtensionBinary, StringComparison.Ordinal);

    /// <summary>Parses the four characters that end at a path's last digit; -1 if they are not a number.</summary>
    public static int NumberByFileName(string filename)
    {
        var start = filename.AsSpan().LastIndexOfAnyInRange('0', '9') - DigitsCount + 1;
        return start >= 1 && int.TryParse(filename.AsSpan(start, DigitsCount), CultureInfo.InvariantCulture, out var number) ? number : -1;
    }

    public bool Equals(Level? other) => other is not null && levelNumber == other.levelNumber && hash == other.hash && isBinary == other.isBinary;

    public override bool Equals(object? obj) => Equals(obj as Level);

    public override int GetHashCode()
    {
        const int Seed = 269;
        const int Factor = 47;
        return unchecked(((Seed * Factor + levelNumber) * Factor + hash.GetHashCode()) * Factor + isBinary.GetHashCode());
    }
}
