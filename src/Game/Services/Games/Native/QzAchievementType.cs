namespace Quenlith.Services;

/// <summary>Whether an achievement is reached at once or in steps. The numbers cross the bridge.</summary>
public enum QzAchievementType
{
    Standart = 0,
    Incremental = 1,
}
