namespace Quenlith;

/// <summary>What of the player's stored values doesn't survive the change to a version of the game.</summary>
public class ClearGamePreferences
{
    public string applicationVersion = "";
    public bool clearAll;

    /// <summary>The keys to delete, if not all.</summary>
    public List<string> gamePreferences = [];
}
