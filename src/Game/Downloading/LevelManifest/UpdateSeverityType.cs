namespace Quenlith.Downloading.LevelManifest;

/// <summary>Whether a change to the player's current level is downloaded.</summary>
public enum UpdateSeverityType
{
    Forced = 0,

    /// <summary>Skipped once the player has tried the level.</summary>
    Silent = 1,
}
