using Engine;

namespace Quenlith.Downloading.LevelManifest;

/// <summary>What the cache stores about the last update that got as far as the levels.</summary>
public sealed class ManifestLocalInfo
{
    public const string Filename = "ManifestInfo";

    [Stored] string? checkedKey;
    [Stored] Version? applicationVersion;
    [Stored] bool isFinishedOk;

    public ManifestLocalInfo() { }

    public ManifestLocalInfo(string checkedKey, Version applicationVersion, bool isFinishedOk)
    {
        this.checkedKey = checkedKey;
        this.applicationVersion = applicationVersion;
        this.isFinishedOk = isFinishedOk;
    }

    public string? CheckedKey => checkedKey;

    /// <summary>Null counts as older than any version.</summary>
    public Version? ApplicationVersion => applicationVersion;

    /// <summary>Nothing was left to fetch.</summary>
    public bool IsFinishedOk => isFinishedOk;

    public static string GetFileName(string rootDirectory) => Path.Combine(rootDirectory, Filename);

    /// <summary>Null if the file is missing or unreadable.</summary>
    public static ManifestLocalInfo? ReadFromDir(string rootDirectory) => DownloadUtils.ReadObject<ManifestLocalInfo>(GetFileName(rootDirectory));

    public void WriteToDir(string rootDirectory) => DownloadUtils.WriteObject(this, GetFileName(rootDirectory));
}
