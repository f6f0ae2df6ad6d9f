namespace Quenlith.Services;

/// <summary>What the player can allow. Saved games need the last two. The numbers cross the bridge.</summary>
public enum QzGooglePermission
{
    Profile = 0,
    DriveAppFolder = 1,
    GamesLite = 2,
}
