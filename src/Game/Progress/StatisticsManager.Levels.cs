using Engine;
using Modules.Match3;
using Modules.Saving;

namespace Quenlith;

/// <summary>How far the player has come in each branch of levels.</summary>
public partial class StatisticsManager
{
    static readonly Static<Action<int>?> levelNumberChanged = new(() => null);

    /// <summary>Raised with the number of the level that is next.</summary>
    public static event Action<int> OnLevelNumberChanged
    {
        add => levelNumberChanged.Value += value;
        remove => levelNumberChanged.Value -= value;
    }

    public static string GetActiveBranch() => Match3LevelsManager.Instance.ExternalManager.ActiveBranch!;

    /// <summary>The level to be played next.</summary>
    public static int GetLevelNumber() => GetLevelNumber(GetActiveBranch());

    /// <summary>The level to be played next; the one being made while there is one.</summary>
    public static int GetLevelNumber(string branch)
    {
        var isEdited = Match3LevelsManager.InstanceIfExist?.EditorLevel is not null;
        var key = isEdited ? Settings.Match3.LevelEditor3SceneName : GamePreferences.LevelNumber + branch;
        return CustomPlayerPrefs.GetInt(key, 1);
    }

    public static int GetLevelCompletedNumber() => GetLevelNumber() - 1;

    public static void SetLevelNumber(int levelNumber, string branch)
    {
        if (levelNumber == GetLevelNumber(branch))
            return;

        CustomPlayerPrefs.SetInt(GamePreferences.LevelNumber + branch, levelNumber, false);
        levelNumberChanged.Value?.Invoke(levelNumber);
    }

    public static void IncrementLevelNumber() => IncrementLevelNumber(GetActiveBranch());

    public static void IncrementLevelNumber(string branch) => SetLevelNumber(GetLevelNumber(branch) + 1, branch);

    public static bool IsTriedCurrentLevelNumber(string branch) =>
        CustomPlayerPrefs.GetBool(GamePreferences.IsTriedCurrentLevelNumber + branch);

    public static void SetIsTriedCurrentLevelNumber(bool value, string branch) =>
        CustomPlayerPrefs.SetBool(GamePreferences.IsTriedCurrentLevelNumber + branch, value, false);

    /// <summary>How often the level was begun.</summary>
    public static int GetLevelAttempt(int level) => GetLevelAttempt(level, GetActiveBranch());

    public static int GetLevelAttempt(int level, string branch) => CustomPlayerPrefs.GetInt(AttemptKey(level, branch));

    public static void SetLevelAttempt(int level, int attempt, string branch) =>
        CustomPlayerPrefs.SetInt(AttemptKey(level, branch), attempt, false);

    public static int IncrementLevelAttempt(int level) => IncrementLevelAttempt(level, GetActiveBranch());

    public static int IncrementLevelAttempt(int level, string branch)
    {
        var attempt = GetLevelAttempt(level, branch) + 1;
        SetLevelAttempt(level, attempt, branch);
        return attempt;
    }

    /// <summary>The prefix ends in an underscore, so the key has two.</summary>
    static string AttemptKey(int level, string branch) => $"{GamePreferences.LevelAttempt}_{level}_{branch}";
}
