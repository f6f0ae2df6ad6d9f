using Engine;
using Modules.Logging;
using Modules.Saving;

namespace Modules.Match3;

/// <summary>Remembers which boards were played last, so that the next one differs.</summary>
public static class SeedHistoryHolder
{
    public const string RandomSeedHistory = "random_seed_hystory";

    /// <summary>The numbers used last, oldest first. An unreadable history counts as empty.</summary>
    public static List<int> Load()
    {
        try
        {
            return CustomPlayerPrefs.GetObjectValue<List<int>>(RandomSeedHistory) ?? [];
        }
        catch (Exception fault)
        {
            CustomDebug.LogWarning($"Cannot read the seed history, starting a new one: {fault.Message}");
            return [];
        }
    }

    /// <summary>Saves the history, dropping the oldest number when there are too many.</summary>
    public static void Save(List<int> list)
    {
        if (list.Count > Settings.Match3.SeedReiterativeLimit)
            list.RemoveAt(0);
        CustomPlayerPrefs.SetObjectValue(RandomSeedHistory, list, saveImmediately: true);
    }

    /// <summary>Returns a number below the limit that was not used recently, and records it.</summary>
    public static int FetchRandomNumber()
    {
        var history = Load();
        var candidates = Candidates(history);
        if (candidates.Count == 0)
        {
            history.Clear();
            candidates = Candidates(history);
        }

        var pick = candidates[Chance.Range(0, candidates.Count)];
        history.Add(pick);
        Save(history);
        return pick;
    }

    static List<int> Candidates(List<int> history) =>
        [.. Enumerable.Range(0, Math.Max(1, Settings.Match3.MaxRandomSeed)).Except(history)];
}
