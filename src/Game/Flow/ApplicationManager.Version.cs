using Engine;
using Engine.Platform;
using Modules.Saving;

namespace Quenlith;

/// <summary>What becomes of the player's stored values when the game is a newer one.</summary>
public partial class ApplicationManager
{
    /// <summary>
    /// The first entry for the running version counts. Managers of the first list have read their values by then: one that is
    /// to lose them must read them again at <see cref="ApplicationVersionChanged"/>.
    /// </summary>
    public List<ClearGamePreferences> clearGamePreferences = [];

    /// <summary>The player's stored values come from another version.</summary>
    public event Action? ApplicationVersionChanged;

    void CheckApplicationVersion()
    {
        var stored = CustomPlayerPrefs.GetString(GamePreferences.ApplicationVersion);
        var running = Application.Version;
        if (stored == running)
            return;

        if (stored != "")
            ClearPreferences(clearGamePreferences.Find(rule => rule.applicationVersion == running));
        CustomPlayerPrefs.SetString(GamePreferences.ApplicationVersion, running, false);
        if (stored != "")
            Listeners.Call(ApplicationVersionChanged, this, static listener => listener());
    }

    static void ClearPreferences(ClearGamePreferences? rule)
    {
        if (rule is { clearAll: true })
            CustomPlayerPrefs.DeleteAll();
        else
            foreach (var key in rule?.gamePreferences.Where(CustomPlayerPrefs.HasKey) ?? [])
                CustomPlayerPrefs.DeleteKey(key);
    }
}
