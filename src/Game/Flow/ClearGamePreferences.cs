namespace Quenlith;

/// <summary>A rule for which stored preferences are deleted on updating to a version.</summary>
public class ClearGamePreferences
{
    public string applicationVersion = "";
    public bool clearAll;

    /// <summary>The keys to delete, if not all.</summary>
    public List<string> gamePreferences = [];
}
