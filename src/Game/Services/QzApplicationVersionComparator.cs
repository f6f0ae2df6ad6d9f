namespace Quenlith.Services;

/// <summary>Whether the player has the newest version. Not used by the game.</summary>
public static class QzApplicationVersionComparator
{
    public static bool IsCurrentGameVersionLatest => !QzActivity.IsNeedUpdate;
}
