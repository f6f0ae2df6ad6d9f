namespace Quenlith.Services;

/// <summary>The period whose scores count. The numbers cross the bridge.</summary>
public enum QzLeaderboardTimeSpan
{
    Daily = 0,
    Weekly = 1,
    AllTime = 2,
}
