namespace Quenlith.Services;

/// <summary>Whether the player has the newest version.</summary>
public static class QzApplicationVersionComparator
{
    public static bool IsCurrentGameVersionLatest => !QzActivity.IsNeedUpdate;
}
