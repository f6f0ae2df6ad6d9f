using Quenlith.Downloading.LevelManifest;

namespace Quenlith.Downloading;

/// <summary>The levels of a server's branch that are still to be put into a group of downloads, the nearest first.</summary>
public sealed class LevelsPerBranch(Branch serverBranch, List<Level> levels)
{
    public bool IsEmpty => levels.Count == 0;
    public IReadOnlyList<Level> Levels => levels;
    public string BranchName => serverBranch.Name;
    public string ServerLevelsRootDirUrl => serverBranch.ServerLevelsRootDirUrl;

    public List<Level> TakeAwayNearestLevels(int count)
    {
        var nearest = levels[..Math.Min(count, levels.Count)];
        levels.RemoveRange(0, nearest.Count);
        return nearest;
    }
}
