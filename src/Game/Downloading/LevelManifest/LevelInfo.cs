using Engine;
using Modules.Match3;

namespace Quenlith.Downloading.LevelManifest;

/// <summary>The file beside a cached level: what the manifest said of it when it was fetched.</summary>
public sealed class LevelInfo
{
    public const string Extension = ".lvlInfo";

    [Stored] string hash = "";
    [Stored] Compression compression;

    public LevelInfo() { }

    public LevelInfo(string hash, Compression compression)
    {
        this.hash = hash;
        this.compression = compression;
    }

    public string Hash => hash;
    public Compression Compression => compression;

    public static string NameByNumber(int levelNumber, bool isBinary) => Level.NameByNumber(levelNumber, isBinary) + Extension;

    /// <summary>Null if the file is missing or unreadable.</summary>
    public static LevelInfo? ReadFromFile(string path) => DownloadUtils.ReadObject<LevelInfo>(path);

    public void WriteToFile(string path) => DownloadUtils.WriteObject(this, path);
}
