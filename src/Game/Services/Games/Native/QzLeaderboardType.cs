namespace Quenlith.Services;

/// <summary>Which rows of a leaderboard are loaded: the player's, those around it, or the best. The numbers cross the bridge.</summary>
public enum QzLeaderboardType
{
    CurrentPlayer = 0,
    Centered = 1,
    Top = 2,
}
