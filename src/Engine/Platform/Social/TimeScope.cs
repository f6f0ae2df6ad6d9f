namespace Engine.Platform;

/// <summary>The period whose scores a leaderboard shows.</summary>
public enum TimeScope
{
    Today = 0,
    Week = 1,
    AllTime = 2,
}
