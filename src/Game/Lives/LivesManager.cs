using Engine.Platform;
using Modules.Match3;
using Modules.Saving;
using Modules.Singletons;

namespace Quenlith;

/// <summary>
/// Keeps the player's hearts, here called lives: a lost level costs one, and one comes back every 30 minutes, also while the game is closed. All
/// times come from the protected clock, so that setting the device's clock during play gains nothing.
/// </summary>
public class LivesManager : SingletonComponent<LivesManager>, IInitializable
{
    public const int MaxLivesCount = 5;
    public const int LifeRecoverTimeInMinutes = 30;

    const int NeverStored = -1;

    static readonly TimeSpan lifeRecoverTimeSpan = TimeSpan.FromMinutes(LifeRecoverTimeInMinutes);
    static readonly TimeSpan infinityReportInterval = TimeSpan.FromSeconds(0.1);

    /// <summary>The packs that refill the lives; the first one is on offer.</summary>
    public ProductPackData? livesPacksData;

    readonly HashSet<object> enabledInflictors = [];

    int currentLivesCount;
    DateTime lifeRecoveryStartTime;
    DateTime infinityLivesModeEndsTime;

    public event Action<int>? CurrentLivesCountChanged;

    /// <summary>Raised in every frame while a life is missing.</summary>
    public event Action<TimeSpan>? NextLifeRecoveryTimeLeftChanged;

    public event Action<LivesConsumptionMode>? LivesConsumptionModeChanged;

    /// <summary>Raised about ten times a second while lives are infinite.</summary>
    public event Action<TimeSpan>? InfinityLivesModeTimeLeftChanged;

    public event Action? NoMoreLives;
    public event Action<LivesManagerState>? StateChanged;

    public enum LivesManagerState
    {
        /// <summary>The stored lives have not been read yet.</summary>
        None = 0,
        Enough = 1,
        NotEnough = 2,
        Full = 3,
    }

    public int CurrentLivesCount
    {
        get => currentLivesCount;
        set
        {
            // A stored number below 0 would count as never stored, and give all lives.
            value = Math.Max(value, 0);
            if (currentLivesCount == value)
                return;

            Statistics.CurrentLivesCount = value;
            currentLivesCount = value;
            CurrentLivesCountChanged?.Invoke(value);
            if (value == 0)
                NoMoreLives?.Invoke();
            RefreshState();
        }
    }

    public LivesManagerState State
    {
        get;
        private set
        {
            if (field == value)
                return;

            field = value;
            StateChanged?.Invoke(value);
        }
    }

    public LivesConsumptionMode LivesConsumptionMode { get; private set; }

    public TimeSpan NextLifeRecoveryTimeLeft
    {
        get;
        private set
        {
            field = value;
            NextLifeRecoveryTimeLeftChanged?.Invoke(value);
        }
    } = TimeSpan.MinValue;

    public TimeSpan InfinityLivesModeTimeLeft
    {
        get;
        private set
        {
            field = value;
            InfinityLivesModeTimeLeftChanged?.Invoke(value);
        }
    } = TimeSpan.MinValue;

    /// <summary>When the 30 minutes of the next life began.</summary>
    public DateTime LifeRecoveryStartTime
    {
        get => lifeRecoveryStartTime;
        private set
        {
            if (lifeRecoveryStartTime == value)
                return;

            Statistics.LifeRecoveryStartTime = value;
            lifeRecoveryStartTime = value;
        }
    }

    public DateTime InfinityLivesModeEndsTime
    {
        get => infinityLivesModeEndsTime;
        private set
        {
            if (infinityLivesModeEndsTime == value)
                return;

            Statistics.InfinityLivesModeEndsTime = value;
            infinityLivesModeEndsTime = value;
        }
    }

    /// <summary>The time until all lives are back.</summary>
    public TimeSpan RefillAllLivesTime => currentLivesCount >= MaxLivesCount
        ? TimeSpan.Zero
        : NextLifeRecoveryTimeLeft + lifeRecoverTimeSpan * (MaxLivesCount - 1 - currentLivesCount);

    public ProductEntities? CurrentLivesPack => livesPacksData?.ProductsData.FirstOrDefault();

    static StatisticsManager Statistics => StatisticsManager.Instance;

    bool AreLivesInfinite => LivesConsumptionMode == LivesConsumptionMode.InfinityLives;

    public void Initialize()
    {
        ReadStoredValues();
        ChargeInterruptedLevel();

        var now = Clock.ProtectedUtcNow;
        if (infinityLivesModeEndsTime >= now)
        {
            LivesConsumptionMode = LivesConsumptionMode.InfinityLives;
            InfinityLivesModeTimeLeft = GetInfinityLivesModeTimeLeft(now);
        }

        RefreshState();
        RecoverLives(now);
        Match3Manager.Instance.OnM3SceneLoaded += MarkLevelStarted;
    }

    /// <summary>Saves that a won level costs no life. Call it within the save of the win, or a crash between the two would cost one.</summary>
    public static void SettleWonLevel() => Statistics.WereLivesDecrementedCorrectly = true;

    /// <summary>Takes the life of a lost level, unless there is none or lives are infinite. The loss is now, if no time is given.</summary>
    public void DecrementLivesCount(DateTime? dateTime = null)
    {
        // After a crash between two saves, the next start would charge the level again.
        CustomPlayerPrefs.SaveTogether(() =>
        {
            if (!AreLivesInfinite && currentLivesCount > 0)
                TakeLife(dateTime ?? Clock.ProtectedUtcNow);
            Statistics.WereLivesDecrementedCorrectly = true;
        });
    }

    public void IncrementLives(int count) => CurrentLivesCount += count;

    public void FillLivesCount(int count) => CurrentLivesCount = count;

    public void RefillLivesCount() => CurrentLivesCount = MaxLivesCount;

    public bool IsLivesEqualsMaxCount() => currentLivesCount == MaxLivesCount;

    public bool IsAtLeastOneLive() => currentLivesCount > 0;

    /// <summary>The caller has checked that there is a pack, and that the player can pay for it.</summary>
    public void BuyAndAppplyLivesPack(Action? successCallback, Action? failureCallback) =>
        CurrentLivesPack!.TryBuyAndApply(successCallback, failureCallback);

    public void StartOrExtendInfinityLivesMode(TimeSpan duration)
    {
        var now = Clock.ProtectedUtcNow;
        if (AreLivesInfinite)
        {
            InfinityLivesModeEndsTime += duration;
        }
        else
        {
            InfinityLivesModeEndsTime = now + duration;
            RefillLivesCount();
            ChangeMode(LivesConsumptionMode.InfinityLives);
        }

        InfinityLivesModeTimeLeft = GetInfinityLivesModeTimeLeft(now);
    }

    public void ForcedStopInfinityLivesMode()
    {
        InfinityLivesModeEndsTime = DateTime.MinValue;
        ChangeMode(LivesConsumptionMode.Default);
    }

    public TimeSpan GetLiveRecoveryTimeLeft(DateTime currentTime) => lifeRecoveryStartTime + lifeRecoverTimeSpan - currentTime;

    public TimeSpan GetInfinityLivesModeTimeLeft(DateTime currentTime) => infinityLivesModeEndsTime - currentTime;

    /// <summary>Once this has been used, the per-frame work runs only while some sender is subscribed.</summary>
    public void SubscribeEnabled(object inflictor)
    {
        enabledInflictors.Add(inflictor);
        Enabled = true;
    }

    public void UnsubscribeEnabled(object inflictor)
    {
        enabledInflictors.Remove(inflictor);
        Enabled = enabledInflictors.Count > 0;
    }

    protected override void OnFrame(float deltaTime)
    {
        // Before the stored values are read, recovery would start from the minimum date and store five lives.
        if (State == LivesManagerState.None)
            return;

        var now = Clock.ProtectedUtcNow;
        if (AreLivesInfinite && now >= infinityLivesModeEndsTime)
            ChangeMode(LivesConsumptionMode.Default);
        RecoverLives(now);
        if (AreLivesInfinite && InfinityLivesModeTimeLeft - GetInfinityLivesModeTimeLeft(now) >= infinityReportInterval)
            InfinityLivesModeTimeLeft = GetInfinityLivesModeTimeLeft(now);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Match3Manager.InstanceIfExist?.OnM3SceneLoaded -= MarkLevelStarted;
    }

    static void MarkLevelStarted(Match3SceneManager scene)
    {
        Statistics.LastMatch3GameStartTime = Clock.ProtectedUtcNow;
        Statistics.WereLivesDecrementedCorrectly = false;
    }

    void ReadStoredValues()
    {
        lifeRecoveryStartTime = Statistics.LifeRecoveryStartTime;
        infinityLivesModeEndsTime = Statistics.InfinityLivesModeEndsTime;
        currentLivesCount = Statistics.CurrentLivesCount;
        if (currentLivesCount == NeverStored)
            RefillLivesCount();
    }

    /// <summary>A level during which the game was closed counts as lost at its start.</summary>
    void ChargeInterruptedLevel()
    {
        if (Statistics.WereLivesDecrementedCorrectly)
            return;

        var levelStart = Statistics.LastMatch3GameStartTime;
        if (infinityLivesModeEndsTime > levelStart)
            Statistics.WereLivesDecrementedCorrectly = true;
        else
            DecrementLivesCount(levelStart);
    }

    void TakeLife(DateTime lossTime)
    {
        if (IsLivesEqualsMaxCount())
            LifeRecoveryStartTime = lossTime;
        CurrentLivesCount--;
        NextLifeRecoveryTimeLeft = GetLiveRecoveryTimeLeft(lossTime);
    }

    /// <summary>Gives a life for every full 30 minutes; what is left over counts towards the next one.</summary>
    void RecoverLives(DateTime now)
    {
        if (currentLivesCount >= MaxLivesCount)
            return;

        // A start in the future was stored under a wrong clock, and would stop the recovery until that day.
        var start = lifeRecoveryStartTime > now ? now : lifeRecoveryStartTime;
        var count = currentLivesCount;
        while (count < MaxLivesCount && start + lifeRecoverTimeSpan <= now)
        {
            start += lifeRecoverTimeSpan;
            count++;
        }

        if (start != lifeRecoveryStartTime)
            StoreRecovery(start, count);
        NextLifeRecoveryTimeLeft = GetLiveRecoveryTimeLeft(now);
    }

    /// <summary>In one save, or a crash could use up the waiting time without giving its lives.</summary>
    void StoreRecovery(DateTime start, int count) => CustomPlayerPrefs.SaveTogether(() =>
    {
        LifeRecoveryStartTime = start;
        CurrentLivesCount = count;
    });

    void ChangeMode(LivesConsumptionMode mode)
    {
        if (LivesConsumptionMode == mode)
            return;

        LivesConsumptionMode = mode;
        LivesConsumptionModeChanged?.Invoke(mode);
    }

    void RefreshState()
    {
        State = currentLivesCount > 0 ? LivesManagerState.Enough : LivesManagerState.NotEnough;
        if (IsLivesEqualsMaxCount())
            State = LivesManagerState.Full;
    }
}
