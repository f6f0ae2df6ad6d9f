using Engine.Platform;
using Modules.Match3;
using Modules.Match3.Sounds;
using Modules.Saving;
using Modules.Singletons;
using Quenlith.Tutorial;

namespace Quenlith;

/// <summary>
/// The player's boosters: start boosters, which are chosen before a level and placed on its board, and tools, which are armed
/// during a level. Keeps their stock, the levels that unlock them, the selection and the armed tool.
/// </summary>
public class BoostersSettingsManager : SingletonComponent<BoostersSettingsManager>
{
    public const int InLevelBoostersStartCount = 3;
    public const int InitialBoostersStartCount = 3;

    readonly Dictionary<InitialBoosterType, InitialBoosterData> initialBoostersData = [];

    InLevelBoosterType selectedInLvlBoosterType;

    public event Action<InLevelBoosterType, int>? InLevelBoosterCountChanged;

    /// <summary>Raised with the tool that is armed now; None when it was put away.</summary>
    public event Action<InLevelBoosterType>? InLevelBoosterStateChanged;

    public static IReadOnlyList<InitialBoosterType> InitialBoosterTypes { get; } =
        [InitialBoosterType.VerticalOrHorizontalRocket, InitialBoosterType.Bomb, InitialBoosterType.ColorBall];

    public static IReadOnlyList<InLevelBoosterType> InLevelBoosterTypes { get; } =
        [InLevelBoosterType.Trowel, InLevelBoosterType.Hammer, InLevelBoosterType.Rollers];

    /// <summary>The stored selection for the next level.</summary>
    public static List<InitialBoosterType> SelectedInitialsBoosterTypes
    {
        get
        {
            var mask = (InitialBoosterType)CustomPlayerPrefs.GetInt(GamePreferences.SpawnOnBoardBoosterTypes);
            return [.. InitialBoosterTypes.Where(type => mask.HasFlag(type))];
        }
        set => CustomPlayerPrefs.SetInt(GamePreferences.SpawnOnBoardBoosterTypes, value.Aggregate(0, (mask, type) => mask | (int)type), true);
    }

    public InitialBoostersSettingsData InitialBoostersSettingsData { get; private set; } = null!;

    public InLevelBoosterSettingsData InLevelBoosterSettingsData { get; private set; } = null!;

    public InitialBoosterType LastSelectedBoosterType { get; set; }

    /// <summary>The armed tool. Listeners to a change still read the previous one here.</summary>
    public InLevelBoosterType SelectedInLvlBoosterType
    {
        get => selectedInLvlBoosterType;
        set
        {
            if (selectedInLvlBoosterType == value)
                return;

            InLevelBoosterStateChanged?.Invoke(value);
            if (Match3Manager.Instance.IsGameInProcess)
                Match3Manager.Instance.InLevelBoosterChanged(value);
            selectedInLvlBoosterType = value;
        }
    }

    /// <summary>In the test branch and with a level editor, all boosters are unlocked and tools are unlimited.</summary>
    static bool IsEverythingUnlocked => StatisticsManager.GetActiveBranch() == LevelsLibrary.BranchTest || LevelEditorProxy.HasLevelEditorEverExisted;

    public static string GetKeyForInitialBoosterType(InitialBoosterType type) => GamePreferences.InitialBoostersPrefix + type;

    /// <summary>Shares its prefix with the key of infinite lives; stored data depends on that.</summary>
    public static string GetKeyForInfinityInitialBoosterType(InitialBoosterType type) => GamePreferences.InfinityLivesModeEndsTime + type;

    public static int GetInitialBoostersCount(InitialBoosterType type) => ReadStock(GetKeyForInitialBoosterType(type), InitialBoostersStartCount);

    public static void SetInitialBoostersCount(InitialBoosterType type, int count) =>
        CustomPlayerPrefs.SetInt(GetKeyForInitialBoosterType(type), count, false);

    public static DateTime GetInfinityInitialBoostersModeEndsTime(InitialBoosterType type) =>
        CustomPlayerPrefs.GetDateTime(GetKeyForInfinityInitialBoosterType(type));

    public static void SetInfinityInitialBoostersModeEndsTime(InitialBoosterType type, DateTime endsTime) =>
        CustomPlayerPrefs.SetDateTime(GetKeyForInfinityInitialBoosterType(type), endsTime, false);

    /// <summary>The booster's record, refreshed: a selection that was not saved is lost.</summary>
    public InitialBoosterData GetInitialBoosterData(InitialBoosterType type)
    {
        var data = initialBoostersData[type];
        data.RefreshState();
        return data;
    }

    public void SaveSelectedInitialBoosters() => SelectedInitialsBoosterTypes = TypesWhere(data => data.IsSelected);

    public void SelectInitialBooster(InitialBoosterType type)
    {
        initialBoostersData[type].IsSelected = true;
        SaveSelectedInitialBoosters();
    }

    /// <summary>What goes on the board when a level starts: the selected boosters and those that are free.</summary>
    public List<InitialBoosterType> GetBoostersToSpawn() => TypesWhere(data => data.IsSelected || data.State == InitialBoosterState.Infinity);

    /// <summary>The count may be negative; the stock stops at 0.</summary>
    public void AddInitialBoostersCount(InitialBoosterType type, int count)
    {
        SetInitialBoostersCount(type, Math.Max(0, GetInitialBoostersCount(type) + count));
        initialBoostersData[type].RefreshState();
    }

    /// <summary>Takes used boosters from the stock, unless they are free now.</summary>
    public void ReductInitialBoostersCount(InitialBoosterType type, int count)
    {
        if (initialBoostersData[type].State != InitialBoosterState.Infinity)
            AddInitialBoostersCount(type, -count);
    }

    public void StartOrExtendInfinityMode(InitialBoosterType type, TimeSpan duration) =>
        initialBoostersData[type].StartOrExtendInfinityMode(duration);

    public void ForcedStopInfinityMode(InitialBoosterType type) => initialBoostersData[type].ForcedStopInfinityMode();

    public void ForcedUpdate()
    {
        foreach (var data in initialBoostersData.Values)
            data.RefreshState();
    }

    public bool IsInitialBoosterLocked(InitialBoosterType type) => IsLockedUntil(InitialBoostersSettingsData.InitialBoostersUnlockData[type]);

    /// <summary>The next level is the one that unlocks the booster, where it is given for free.</summary>
    public bool IsInitialBoosterUnlockOnLevel(InitialBoosterType type) =>
        StatisticsManager.GetLevelNumber() == InitialBoostersSettingsData.InitialBoostersUnlockData[type];

    public int GetInLevelBoosterCount(InLevelBoosterType type) => ReadStock(GamePreferences.InLevelBooster + type, InLevelBoostersStartCount);

    public void SetInLevelBoosterCount(InLevelBoosterType type, int value)
    {
        CustomPlayerPrefs.SetInt(GamePreferences.InLevelBooster + type, value, false);
        InLevelBoosterCountChanged?.Invoke(type, value);
    }

    /// <summary>A negative delta takes tools away, down to 0, unless the tool is unlimited now.</summary>
    public void AddInLevelBooster(InLevelBoosterType type, int delta)
    {
        if (delta >= 0 || !IsInLevelBoosterInfinity(type))
            SetInLevelBoosterCount(type, Math.Max(0, GetInLevelBoosterCount(type) + delta));
    }

    public bool IsInLevelBoosterLocked(InLevelBoosterType type) => IsLockedUntil(InLevelBoosterSettingsData.InitialBoostersUnlockData[type]);

    public bool IsInLevelBoosterInfinity(InLevelBoosterType type) =>
        IsEverythingUnlocked || Match3TutorialManager.Instance.IsInLevelBoosterInfinit(StatisticsManager.GetLevelNumber(), type);

    /// <summary>
    /// Arms the tool, or puts it away if it is the armed one; while another is armed nothing changes. False only when the player
    /// has none of it.
    /// </summary>
    public bool TrySelectInLvlBooster(InLevelBoosterType type)
    {
        if (type == InLevelBoosterType.None)
        {
            Disarm();
            return true;
        }

        if (GetInLevelBoosterCount(type) == 0 && !IsInLevelBoosterInfinity(type))
            return false;

        if (selectedInLvlBoosterType == type)
            ArmAudibly(InLevelBoosterType.None, SoundsLibrary.SfxType.InGameBoosterDeselect);
        else if (selectedInLvlBoosterType == InLevelBoosterType.None)
            ArmAudibly(type, SoundsLibrary.SfxType.InGameBoosterSelect);
        return true;
    }

    public List<string> GetList(string key) => StatisticsManager.GetList(key);

    public void SetList(string key, IEnumerable<string> list) => StatisticsManager.SetList(key, list);

    public List<int> GetIntList(string key) => StatisticsManager.GetIntList(key);

    public void SetIntList(string key, IEnumerable<int> list) => StatisticsManager.SetIntList(key, list);

    protected override void OnCreated()
    {
        base.OnCreated();
        InitialBoostersSettingsData = Get<InitialBoostersSettingsData>();
        InLevelBoosterSettingsData = Get<InLevelBoosterSettingsData>();
        var now = Clock.ProtectedUtcNow;
        foreach (var type in InitialBoosterTypes)
            initialBoostersData[type] = new InitialBoosterData(type, GetInfinityInitialBoostersModeEndsTime(type), now);
    }

    protected override void OnEnabled()
    {
        StatisticsManager.OnLevelNumberChanged += UnlockBoosters;
        Match3Manager.Instance.OnInLevelBoosterUsed += SpendTool;
        Match3Manager.Instance.OnResetInLvlBooster += Disarm;
    }

    protected override void OnDisabled()
    {
        StatisticsManager.OnLevelNumberChanged -= UnlockBoosters;
        Match3Manager.InstanceIfExist?.OnInLevelBoosterUsed -= SpendTool;
        Match3Manager.InstanceIfExist?.OnResetInLvlBooster -= Disarm;
    }

    protected override void OnFrame(float deltaTime)
    {
        foreach (var data in initialBoostersData.Values)
            data.UpdateTimingIfNeeded();
    }

    /// <summary>Reads at least 1 once a level editor has been opened.</summary>
    static int ReadStock(string key, int startCount)
    {
        var stock = CustomPlayerPrefs.GetInt(key, startCount);
        return LevelEditorProxy.HasLevelEditorEverExisted ? Math.Max(1, stock) : stock;
    }

    static bool IsLockedUntil(int unlockLevel) => !IsEverythingUnlocked && StatisticsManager.GetLevelNumber() < unlockLevel;

    List<InitialBoosterType> TypesWhere(Func<InitialBoosterData, bool> condition) =>
        [.. initialBoostersData.Values.Where(condition).Select(data => data.BoosterType)];

    void ArmAudibly(InLevelBoosterType type, SoundsLibrary.SfxType sound)
    {
        Match3LevelsManager.Instance.ExternalManager.PlayAudioClip(sound);
        SelectedInLvlBoosterType = type;
    }

    void Disarm() => SelectedInLvlBoosterType = InLevelBoosterType.None;

    /// <summary>Saves at once, so that killing the game does not give the tool back.</summary>
    void SpendTool(InLevelBoosterType type)
    {
        if (Match3LevelsManager.Instance.EditorLevel is not null)
            return;

        AddInLevelBooster(type, -1);
        CustomPlayerPrefs.Save();
    }

    void UnlockBoosters(int levelNumber)
    {
        foreach (var data in initialBoostersData.Values.Where(data => data.State == InitialBoosterState.Locked))
            data.RefreshState();
    }
}
