using System.Globalization;
using Engine.Platform;
using Modules.Saving;

namespace Quenlith;

/// <summary>Values that are only kept here; others know what they mean.</summary>
public partial class StatisticsManager
{
    public static bool IsFirstLaunch
    {
        get => CustomPlayerPrefs.GetBool(GamePreferences.IsFirstLaunch, true);
        set => CustomPlayerPrefs.SetBool(GamePreferences.IsFirstLaunch, value, false);
    }

    /// <summary>The player has paid money.</summary>
    public bool IsPayer
    {
        get => CustomPlayerPrefs.GetBool(GamePreferences.IsPayer);
        set => CustomPlayerPrefs.SetBool(GamePreferences.IsPayer, value, true);
    }

    public bool AreMatch3TutorialsEnabled
    {
        get => CustomPlayerPrefs.GetBool(GamePreferences.AreMatch3TutorialsEnabled, true);
        set => CustomPlayerPrefs.SetBool(GamePreferences.AreMatch3TutorialsEnabled, value, false);
    }

    /// <summary>Levels won with the last move.</summary>
    public int WinsWithZeroTurnsCount
    {
        get => CustomPlayerPrefs.GetInt(GamePreferences.WinsWithZeroMovesCount);
        set => CustomPlayerPrefs.SetInt(GamePreferences.WinsWithZeroMovesCount, value, false);
    }

    /// <summary>-1 until the first lives are given.</summary>
    public int CurrentLivesCount
    {
        get => CustomPlayerPrefs.GetInt(GamePreferences.CurrentLivesCount, -1);
        set => CustomPlayerPrefs.SetInt(GamePreferences.CurrentLivesCount, value, true);
    }

    public DateTime LifeRecoveryStartTime
    {
        get => CustomPlayerPrefs.GetDateTime(GamePreferences.LifeRecoveryStartTime);
        set => CustomPlayerPrefs.SetDateTime(GamePreferences.LifeRecoveryStartTime, value, true);
    }

    public DateTime InfinityLivesModeEndsTime
    {
        get => CustomPlayerPrefs.GetDateTime(GamePreferences.InfinityLivesModeEndsTime);
        set => CustomPlayerPrefs.SetDateTime(GamePreferences.InfinityLivesModeEndsTime, value, true);
    }

    public DateTime LastMatch3GameStartTime
    {
        get => CustomPlayerPrefs.GetDateTime(GamePreferences.LastMatch3GameStartTime);
        set => CustomPlayerPrefs.SetDateTime(GamePreferences.LastMatch3GameStartTime, value, true);
    }

    /// <summary>A level that was left has cost its life.</summary>
    public bool WereLivesDecrementedCorrectly
    {
        get => CustomPlayerPrefs.GetBool(GamePreferences.WereLivesDecrementedCorrectly, true);
        set => CustomPlayerPrefs.SetBool(GamePreferences.WereLivesDecrementedCorrectly, value, true);
    }

    /// <summary>Seconds since the game was opened or came back from a pause; 0 if the device's clock was set back beyond that.</summary>
    public int SessionDuration =>
        (int)Math.Clamp((Clock.UtcNow - CustomPlayerPrefs.GetDateTime(GamePreferences.SessionStartTime, Clock.UtcNow)).TotalSeconds, 0, int.MaxValue);

    /// <summary>The game has been opened, or is used again after a pause.</summary>
    public void SetSessionStart() => CustomPlayerPrefs.SetDateTime(GamePreferences.SessionStartTime, Clock.UtcNow, true);

    public static List<string> GetList(string key) => [.. CustomPlayerPrefs.GetString(key).Split(',')];

    public static void SetList(string key, IEnumerable<string> list) =>
        CustomPlayerPrefs.SetString(key, string.Join(",", list), true);

    public static List<int> GetIntList(string key) =>
        [.. GetList(key).Where(text => text != "").Select(text => int.Parse(text, CultureInfo.InvariantCulture))];

    public static void SetIntList(string key, IEnumerable<int> list) =>
        SetList(key, list.Select(number => number.ToString(CultureInfo.InvariantCulture)));
}
