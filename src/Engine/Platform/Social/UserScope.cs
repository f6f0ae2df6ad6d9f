namespace Engine.Platform;

/// <summary>Whose scores a leaderboard shows.</summary>
public enum UserScope
{
    Global = 0,
    FriendsOnly = 1,
}
