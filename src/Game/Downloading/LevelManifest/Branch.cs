using Engine;
using Modules.Logging;
using Modules.Match3;

namespace Quenlith.Downloading.LevelManifest;

/// <summary>The levels of one branch, on the server or in the cache.</summary>
public sealed class Branch
{
    [Stored] string serverLevelsRootDirUrl = "";
    [Stored] string name = "";
    [Stored] Level[] levels = [];

    public Branch() { }

    public Branch(string serverLevelsRootDirUrl, string name, Level[] levels)
    {
        this.serverLevelsRootDirUrl = serverLevelsRootDirUrl;
        this.name = name;
        this.levels = levels;
    }

    public string ServerLevelsRootDirUrl => serverLevelsRootDirUrl;

    /// <summary>Also the name of its folder in the cache.</summary>
    public string Name => name;

    public IReadOnlyList<Level> Levels => levels;

    public Level? GetLevelByNumber(int levelNumber) => Array.Find(levels, level => level.LevelNumber == levelNumber);

    public static string[] GetLevelFilenames(string branchDir) =>
        [.. Directory.GetFiles(branchDir).Where(file => Level.IsTextFile(file) || Level.IsBinaryFile(file)).Select(FilesUtils.FixPathSlashes)!];

    public static string BranchName(string branchDir) => branchDir[(branchDir.LastIndexOf('/') + 1)..];

    /// <summary>The levels in a folder, with the hashes that their info files record. A level without one is deleted.</summary>
    public static Branch ReadFromDir(string urlRootPath, string branchDir) => new(
        ContentServer.Join(urlRootPath, BranchName(branchDir)),
        BranchName(branchDir),
        [.. GetLevelFilenames(branchDir).Select(file => ReadLevel(branchDir, file)).OfType<Level>()]);

    /// <summary>For publishing: writes a file in its stored format into a folder named after the compression, and returns its hash.</summary>
    public static string CompressAndHashFile(string filename, bool isBinary, Compression method)
    {
        var target = Path.Combine(Path.GetDirectoryName(filename)!, method.ToString(), Path.GetFileName(filename));
        FilesUtils.CreateDirectoryForFilename(target);
        var bytes = method == Compression.None ? File.ReadAllBytes(filename) : DownloadUtils.TryCompress(method, filename, isBinary);
        File.WriteAllBytes(target, bytes ?? throw new IOException($"{filename} could not be compressed."));
        return LevelCache.HashBinaryLevelFile(target);
    }

    static Level? ReadLevel(string branchDir, string file)
    {
        var number = Level.NumberByFileName(file);
        if (number < 0)
            return null;

        var isBinary = Level.IsBinaryFile(file);
        var infoFile = Path.Combine(branchDir, LevelInfo.NameByNumber(number, isBinary));
        if (LevelInfo.ReadFromFile(infoFile) is { } info)
            return new Level(number, info.Hash, isBinary, UpdateSeverityType.Forced, info.Compression);

        CustomDebug.LogWarning("deleting orphaned file (no lvlInfo): " + file);
        FilesUtils.DeleteFile(file);
        FilesUtils.DeleteFile(infoFile);
        return null;
    }
}
