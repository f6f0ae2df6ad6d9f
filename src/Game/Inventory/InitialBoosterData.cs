using Engine.Platform;
using Modules.Match3;

namespace Quenlith;

/// <summary>One start booster as the screens show it: its stock, its state, and what is left of its free period.</summary>
public sealed class InitialBoosterData
{
    static readonly TimeSpan reportInterval = TimeSpan.FromSeconds(0.1);

    public InitialBoosterData(InitialBoosterType boosterType, DateTime infinityModeEndsTime, DateTime currentTime)
    {
        BoosterType = boosterType;
        InfinityModeEndsTime = infinityModeEndsTime;
        InfinityModeTimeLeft = GetInfinityTimeLeft(currentTime);
        RefreshState();
    }

    /// <summary>Raised at most ten times a second while the free period runs.</summary>
    public event Action<TimeSpan>? InfinityModeTimeLeftChanged;

    public event Action? CountChanged;
    public event Action? StateChanged;

    public InitialBoosterType BoosterType { get; }

    /// <summary>Whether it is chosen for the next level. <see cref="RefreshState"/> resets this to the stored selection.</summary>
    public bool IsSelected { get; set; }

    public int Count
    {
        get;
        private set
        {
            if (field == value)
                return;

            field = value;
            CountChanged?.Invoke();
        }
    }

    public InitialBoosterState State
    {
        get;
        private set
        {
            if (field == value)
                return;

            field = value;
            StateChanged?.Invoke();
        }
    }

    public DateTime InfinityModeEndsTime
    {
        get;
        private set
        {
            if (field == value)
                return;

            field = value;
            BoostersSettingsManager.SetInfinityInitialBoostersModeEndsTime(BoosterType, value);
        }
    }

    public TimeSpan InfinityModeTimeLeft
    {
        get;
        private set
        {
            field = value;
            InfinityModeTimeLeftChanged?.Invoke(value);
        }
    }

    InitialBoosterState StockState => Count != 0 ? InitialBoosterState.Default : InitialBoosterState.Empty;

    public TimeSpan GetInfinityTimeLeft(DateTime currentTime) => InfinityModeEndsTime - currentTime;

    /// <summary>Reads the stock, the lock and the selection again.</summary>
    public void RefreshState()
    {
        Count = BoostersSettingsManager.GetInitialBoostersCount(BoosterType);
        if (BoostersSettingsManager.Instance.IsInitialBoosterLocked(BoosterType))
            State = InitialBoosterState.Locked;
        else
            State = Clock.ProtectedUtcNow < InfinityModeEndsTime ? InitialBoosterState.Infinity : StockState;
        IsSelected = Count > 0 && State != InitialBoosterState.Locked && BoostersSettingsManager.SelectedInitialsBoosterTypes.Contains(BoosterType);
    }

    /// <summary>Counts the free period down, and ends it.</summary>
    public void UpdateTimingIfNeeded()
    {
        if (State != InitialBoosterState.Infinity)
            return;

        var timeLeft = GetInfinityTimeLeft(Clock.ProtectedUtcNow);
        if (timeLeft <= TimeSpan.Zero)
            State = StockState;
        else if (InfinityModeTimeLeft - timeLeft >= reportInterval)
            InfinityModeTimeLeft = timeLeft;
    }

    /// <summary>A locked booster ignores it.</summary>
    public void StartOrExtendInfinityMode(TimeSpan duration)
    {
        if (State == InitialBoosterState.Locked)
            return;

        var now = Clock.ProtectedUtcNow;
        InfinityModeEndsTime = (State == InitialBoosterState.Infinity ? InfinityModeEndsTime : now) + duration;
        State = InitialBoosterState.Infinity;
        InfinityModeTimeLeft = GetInfinityTimeLeft(now);
    }

    /// <summary>Ends the free period now and permanently.</summary>
    public void ForcedStopInfinityMode()
    {
        if (State != InitialBoosterState.Infinity)
            return;

        InfinityModeEndsTime = DateTime.MinValue;
        State = StockState;
    }
}
