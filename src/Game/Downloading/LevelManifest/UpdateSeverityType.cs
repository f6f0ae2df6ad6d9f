namespace Quenlith.Downloading.LevelManifest;

/// <summary>Whether a changed level reaches a player who is at it.</summary>
public enum UpdateSeverityType
{
    Forced = 0,

    /// <summary>Not once she has tried it.</summary>
    Silent = 1,
}
