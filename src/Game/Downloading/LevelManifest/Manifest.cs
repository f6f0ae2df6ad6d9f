using System.Text.RegularExpressions;
using Engine;
using Modules.Logging;
using Modules.Match3;

namespace Quenlith.Downloading.LevelManifest;

/// <summary>All branches with their levels, as the server lists them or as they lie in the cache.</summary>
public sealed partial class Manifest
{
    const int MaxBranches = 32;
    const int MaxLevels = 10_000;

    /// <summary>File names have four digits.</summary>
    const int MaxLevelNumber = 9999;

    /// <summary>A placeholder for a cached branch's address, which nothing reads.</summary>
    const string LocalUrl = "local";

    [Stored] Branch[] branches = [];

    public Manifest() { }

    public Manifest(Branch[] branches) => this.branches = branches;

    public IReadOnlyList<Branch> Branches => branches;

    /// <summary>Whether it lists implausibly many branches or levels, which would keep an update busy for hours.</summary>
    public bool IsOversized => branches.Length > MaxBranches || branches.Sum(branch => branch.Levels.Count) > MaxLevels;

    [GeneratedRegex(@"\A[A-Za-z0-9_-]{1,64}\z")]
    private static partial Regex PlainName { get; }

    public static Manifest ReadFromDir(string rootDirectory) =>
        new([.. FilesUtils.GetDirectories(rootDirectory)!.Select(folder => Branch.ReadFromDir(LocalUrl, folder))]);

    /// <summary>What can be trusted of a server's manifest: branches whose names are safe as folders, and each branch and level once.</summary>
    public Manifest Sanitized() => new([.. branches
        .Where(HasSafeName)
        .DistinctBy(branch => branch.Name, StringComparer.OrdinalIgnoreCase)
        .Select(branch => new Branch(branch.ServerLevelsRootDirUrl, branch.Name, UsableLevelsOf(branch)))]);

    static Level[] UsableLevelsOf(Branch branch) =>
        [.. branch.Levels.Where(level => level.LevelNumber is >= 1 and <= MaxLevelNumber).DistinctBy(level => level.LevelNumber)];

    /// <summary>The cache's own files lie beside the branches' folders.</summary>
    static bool HasSafeName(Branch branch)
    {
        var isSafe = PlainName.IsMatch(branch.Name)
            && !branch.Name.Equals(ManifestLocalInfo.Filename, StringComparison.OrdinalIgnoreCase)
            && !branch.Name.Contains(DownloadUtils.TemporarySuffix, StringComparison.OrdinalIgnoreCase);
        if (!isSafe)
            CustomDebug.LogWarning($"The manifest's branch '{branch.Name}' is left out: its name cannot be that of a folder in the cache.");
        return isSafe;
    }
}
