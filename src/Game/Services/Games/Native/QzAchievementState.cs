namespace Quenlith.Services;

/// <summary>How far the player is with an achievement. The numbers cross the bridge.</summary>
public enum QzAchievementState
{
    Unlocked = 0,
    Revealed = 1,
    Hidden = 2,
}
