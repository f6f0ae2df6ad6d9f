using Quenlith.Downloading.LevelManifest;

namespace Quenlith.Downloading;

/// <summary>Which levels the running update has still to fetch.</summary>
public sealed class DownloadedLevelsRegistry
{
    enum State
    {
        AwaitingBaseInfo = 0,
        DownloadingLevels = 1,
        AllIsDownloaded = 2,
    }

    sealed class BranchInfo
    {
        internal readonly HashSet<int> finishedLevels = [];
        internal readonly HashSet<int> processedLevels = [];
    }

    readonly Dictionary<string, BranchInfo> branchInfos = [];
    State state = State.AllIsDownloaded;

    public void OnStartedDownloadingBaseInfo()
    {
        branchInfos.Clear();
        state = State.AwaitingBaseInfo;
    }

    public void RegisterNewDownloads(string branchName, IEnumerable<Level> levels)
    {
        branchInfos.TryAdd(branchName, new BranchInfo());
        branchInfos[branchName].processedLevels.UnionWith(levels.Select(level => level.LevelNumber));
    }

    public void OnStartedDownloadingLevels() => state = State.DownloadingLevels;

    public void OnDownloadedLevel(string branchName, int id) => branchInfos[branchName].finishedLevels.Add(id);

    public void OnFinishedDownloading()
    {
        state = State.AllIsDownloaded;
        branchInfos.Clear();
    }

    /// <summary>Until the manifest has arrived, any level may be among those to fetch.</summary>
    public bool IsDownloadingLevel(string branchName, int id) => state == State.AwaitingBaseInfo
        || branchInfos.TryGetValue(branchName, out var branch) && branch.processedLevels.Contains(id) && !branch.finishedLevels.Contains(id);
}
