using Modules.Logging;
using Modules.Match3;
using Quenlith.Downloading.LevelManifest;

namespace Quenlith.Downloading;

/// <summary>The levels of each server branch that the cache lacks, and the cache's size once the outdated ones are deleted.</summary>
sealed record CacheComparison(List<(Branch Branch, List<Level> Levels)> Missing, long UsedBytes)
{
    /// <summary>
    /// Deletes what the server no longer lists. It may run on a worker thread and outlive the game, so it reads none of the game's
    /// state, not even the cache's path.
    /// </summary>
    internal static CacheComparison PruneAndCompare(string levelsPath, Manifest serverManifest)
    {
        var localManifest = Manifest.ReadFromDir(levelsPath);
        TryDeleteRedundantClientBranches(levelsPath, serverManifest, localManifest);
        var missing = serverManifest.Branches.Select(branch => (branch, MissingLevels(levelsPath, branch, localManifest))).ToList();
        return new CacheComparison(missing, LevelCache.UsedBytesIn(levelsPath));
    }

    static void TryDeleteRedundantClientBranches(string levelsPath, Manifest serverManifest, Manifest localManifest)
    {
        foreach (var name in localManifest.Branches.Select(branch => branch.Name).Except(serverManifest.Branches.Select(branch => branch.Name)))
        {
            var folder = Path.Combine(levelsPath, name);
            CustomDebug.Log("TryDeleteRedundantClientBranches: removing dir:" + folder);
            FilesUtils.DeleteDirectory(folder);
        }
    }

    static List<Level> MissingLevels(string levelsPath, Branch serverBranch, Manifest localManifest)
    {
        var localLevels = localManifest.Branches.FirstOrDefault(branch => branch.Name == serverBranch.Name)?.Levels ?? [];
        TryDeleteLocalOrphanedLevels(Path.Combine(levelsPath, serverBranch.Name), serverBranch, localLevels);
        return CheckDiffBetweenLevelsArray(serverBranch.Levels, localLevels);
    }

    /// <summary>The levels that the others lack, in their order.</summary>
    static List<Level> CheckDiffBetweenLevelsArray(IEnumerable<Level> levels, IEnumerable<Level> others) => [.. levels.Except(others)];

    static void TryDeleteLocalOrphanedLevels(string branchFolder, Branch serverBranch, IEnumerable<Level> localLevels)
    {
        foreach (var level in CheckDiffBetweenLevelsArray(localLevels, serverBranch.Levels))
        {
            var file = LevelCache.FileIn(branchFolder, level);
            CustomDebug.LogWarning($"deleting orphaned level & levelInfo, id:{level.LevelNumber}\nat path: {file}{LevelInfo.Extension}");
            LevelCache.Delete(file);
        }
    }
}
