using Engine;
using Modules.Logging;
using Modules.Match3;
using Quenlith.Downloading.LevelManifest;
using Quenlith.Downloading.RoutineChains;
using Quenlith.Match3;

namespace Quenlith.Downloading;

/// <summary>
/// The last step of an update: fetches what the cache lacks, first the nearest levels of each branch, then the rest in the
/// background.
/// </summary>
sealed class BranchDownloads(LevelDownloadManager manager, FileDownloader downloader)
{
    long usedBytes;

    internal int PrimaryCount { get; private set; }
    internal int TotalCount { get; private set; }

    /// <summary>The levels whose download has ended, successfully or not.</summary>
    internal int FinishedCount { get; private set; }
    internal int FailedCount { get; private set; }

    static TarvoMatch3Settings Settings => TarvoMatch3Settings.Instance;

    /// <summary>Calls back when every level has been tried, at once if there is none.</summary>
    internal void DownloadBranches(CacheComparison comparison, Action finishCallback)
    {
        var branches = comparison.Missing.ConvertAll(missing => RemoveEarlyLevels(missing.Levels, missing.Branch));
        TotalCount = branches.Sum(branch => branch.Levels.Count);
        usedBytes = comparison.UsedBytes;

        var primary = branches.SelectMany(branch => AddDownloads(branch, isPrimaryLevels: true)).ToList();
        PrimaryCount = TotalCount - branches.Sum(branch => branch.Levels.Count);
        var background = branches.SelectMany(branch => AddDownloads(branch, isPrimaryLevels: false)).ToList();
        manager.Registry.OnStartedDownloadingLevels();
        if (TotalCount == 0)
        {
            finishCallback();
            return;
        }

        var roomForPause = manager.useLevelDebugDelay ? 1 : 0;
        RoutineChain.Start
            .Parallel(Settings.MaxPrimaryParallelDownloads + roomForPause, primary)
            .Parallel(Settings.MaxSecondaryParallelDownloads + roomForPause, background)
            .Call(finishCallback);
    }

    /// <summary>Drops the levels that the player has passed, and silent changes to a level that she has tried.</summary>
    static LevelsPerBranch RemoveEarlyLevels(List<Level> downloadedLevels, Branch branch)
    {
        var current = StatisticsManager.GetLevelNumber(branch.Name);
        var keepsCurrent = branch.GetLevelByNumber(current)?.UpdateSeverity == UpdateSeverityType.Silent
            && StatisticsManager.IsTriedCurrentLevelNumber(branch.Name);
        downloadedLevels.RemoveAll(level => level.LevelNumber < (keepsCurrent ? current + 1 : current));
        return new LevelsPerBranch(branch, downloadedLevels);
    }

    List<IEnumerator<Wait>> AddDownloads(LevelsPerBranch branch, bool isPrimaryLevels)
    {
        var levels = branch.TakeAwayNearestLevels(isPrimaryLevels ? Settings.PrimaryLevelsPerBranchCount : int.MaxValue);
        var limits = isPrimaryLevels ? manager.primarySeverableDownloadSettings : manager.backgroundSeverableDownloadSettings;
        var bunch = isPrimaryLevels ? Settings.MaxPrimaryParallelDownloads : Settings.MaxSecondaryParallelDownloads;
        manager.Registry.RegisterNewDownloads(branch.BranchName, levels);

        var routines = new List<IEnumerator<Wait>>();
        foreach (var (index, level) in levels.Index())
        {
            routines.Add(DownloadLevel(branch, level, limits));
            if (manager.useLevelDebugDelay && index % bunch == 0)
                routines.Add(LevelDownloadManager.DebugPause());
        }

        return routines;
    }

    /// <summary>However it ends, also by an exception, the level is counted.</summary>
    IEnumerator<Wait> DownloadLevel(LevelsPerBranch branch, Level level, SeverableDownloadSettings limits)
    {
        var file = LevelCache.FileIn(LevelCache.FolderOf(branch.BranchName), level);
        var isCached = false;
        try
        {
            if (File.Exists(file) && LevelCache.Check(file, out var info) == HashCheckResult.Ok && info!.Hash == level.Hash)
            {
                yield return Wait.ForFrame;
                CustomDebug.Log("download skipped due to hash-check: " + Path.GetFileName(file));
                isCached = true;
                yield break;
            }

            LevelCache.Delete(file);
            if (usedBytes >= LevelCache.Capacity)
            {
                CustomDebug.LogWarning($"{Path.GetFileName(file)} is not fetched: the cache of levels is full.");
                yield break;
            }

            var url = ContentServer.Join(branch.ServerLevelsRootDirUrl, Path.GetFileName(file));
            using var download = DownloadUtils.DownloadObject(downloader, url, file, limits, result => isCached = Keep(branch, level, file, result));
            while (download.MoveNext())
                yield return download.Current;
        }
        finally
        {
            FinishedCount++;
            FailedCount += isCached ? 0 : 1;
            manager.Registry.OnDownloadedLevel(branch.BranchName, level.LevelNumber);
        }
    }

    /// <summary>Writes the info file beside a downloaded level; a level that failed, or whose info cannot be written, is deleted.</summary>
    bool Keep(LevelsPerBranch branch, Level level, string file, TransferResult result)
    {
        var info = new LevelInfo(level.Hash, level.Compression);
        if (result is { Completed: true, NotModified: false } && DownloadUtils.TryOnDisk(() => info.WriteToFile(file + LevelInfo.Extension)))
        {
            CustomDebug.Log($"{branch.BranchName}/{Path.GetFileName(file)} download completed");
            usedBytes += new FileInfo(file).Length;
            return true;
        }

        CustomDebug.LogWarning($"{Path.GetFileName(file)} download failed, resp.code:{result.Info.ResponseCode}");
        FilesUtils.DeleteFile(file);
        return false;
    }
}
