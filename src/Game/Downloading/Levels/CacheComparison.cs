using Modules.Logging;
using Modules.Match3;
using Quenlith.Downloading.LevelManifest;

namespace Quenlith.Downloading;

/// <summary>The levels of each server branch that the cache lacks, and the cache's size once the outdated ones are deleted.</summary>
sealed record CacheComparison(List<(Branch Branch, List<Level> Levels)> Missing, long UsedBytes)
{
    /// <summary>Deletes what the server no longer lists. It touches only files, so it may run on a worker thread.</summary>
    internal static CacheComparison PruneAndCompare(Manifest serverManifest)
    {
        var localManifest = Manifest.ReadFromDir(LevelCache.LevelsPath);
        TryDeleteRedundantClientBranches(serverManifest, localManifest);
        var missing = serverManifest.Branches.Select(branch => (branch, MissingLevels(branch, localManifest))).ToList();
        return new CacheComparison(missing, LevelCache.UsedBytes);
    }

    static void TryDeleteRedundantClientBranches(Manifest serverManifest, Manifest localManifest)
    {
        foreach (var name in localManifest.Branches.Select(branch => branch.Name).Except(serverManifest.Branches.Select(branch => branch.Name)))
        {
            CustomDebug.Log("TryDeleteRedundantClientBranches: removing dir:" + LevelCache.FolderOf(name));
            FilesUtils.DeleteDirectory(LevelCache.FolderOf(name));
        }
    }

    static List<Level> MissingLevels(Branch serverBranch, Manifest localManifest)
    {
        var localLevels = localManifest.Branches.FirstOrDefault(branch => branch.Name == serverBranch.Name)?.Levels ?? [];
        TryDeleteLocalOrphanedLevels(serverBranch, localLevels);
        return CheckDiffBetweenLevelsArray(serverBranch.Levels, localLevels);
    }

    /// <summary>The levels that the others lack, in their order.</summary>
    static List<Level> CheckDiffBetweenLevelsArray(IEnumerable<Level> levels, IEnumerable<Level> others) => [.. levels.Except(others)];

    static void TryDeleteLocalOrphanedLevels(Branch serverBranch, IEnumerable<Level> localLevels)
    {
        foreach (var level in CheckDiffBetweenLevelsArray(localLevels, serverBranch.Levels))
        {
            var file = LevelCache.FileOf(serverBranch.Name, level);
            CustomDebug.LogWarning($"deleting orphaned level & levelInfo, id:{level.LevelNumber}\nat path: {file}{LevelInfo.Extension}");
            LevelCache.Delete(file);
        }
    }
}
