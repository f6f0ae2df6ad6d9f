using Modules.Logging;

namespace Quenlith;

/// <summary>
/// A countdown that its owner drives by <see cref="Update"/>. It fires named events on its way and finishes in the first
/// update that finds the time beyond the maximum.
/// </summary>
public class Timer(float maxTime, bool isLoop)
{
    sealed class TimerEvent(float time, Action<Timer> action)
    {
        internal float time = time;
        internal Action<Timer> action = action;
        internal bool isTriggered;
    }

    readonly OrderedDictionary<string, TimerEvent> timerEvents = [];
    float maxTime = maxTime;
    float currentTimer;
    Action<Timer>? onFinishedCallback;

    public event Action<Timer>? OnFinished;

    /// <summary>Raised at every update that advances the time, with the seconds it advanced by.</summary>
    public event Action<Timer, float>? OnUpdate;

    public bool IsStarted { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>True while the timer is not started.</summary>
    public bool IsFinished => !IsStarted;

    public bool IsLoop => isLoop;

    /// <summary>The loops that <see cref="LoopUpdate"/> has completed.</summary>
    public int LoopCount { get; private set; }

    public float MaxTime
    {
        get => maxTime;
        set => maxTime = Math.Max(0, value);
    }

    public float CurrentTime => currentTimer;

    /// <summary>Negative once the time has run past the maximum.</summary>
    public float LeftTime => maxTime - currentTimer;

    /// <summary>The elapsed fraction of the run, from 0 to 1.</summary>
    public virtual float CurrentT => maxTime > 0 ? Math.Clamp(currentTimer / maxTime, 0, 1) : 0;

    /// <summary>The elapsed fraction of the current loop.</summary>
    public virtual float LoopCurrentT =>
        maxTime > 0 ? Math.Clamp(currentTimer / maxTime - MathF.Floor(currentTimer / maxTime), 0, 1) : 0;

    bool IsRunning => IsStarted && !IsPaused;

    /// <summary>A new timer, or null and a logged error for a negative maximum.</summary>
    public static Timer? Create(float maxTime, bool isLoop)
    {
        if (maxTime >= 0)
            return new Timer(maxTime, isLoop);

        CustomDebug.LogError("Create Timer ERROR : maxTime < 0!!!");
        return null;
    }

    /// <summary>
    /// Starts a run, unless one is under way. The callback is called at its finish only, not at those of later loops.
    /// </summary>
    public virtual void Start(Action<Timer>? onFinishedCallback = null)
    {
        if (IsStarted)
            return;

        IsStarted = true;
        IsPaused = false;
        currentTimer = 0;
        RefreshEvents();
        this.onFinishedCallback = onFinishedCallback;
    }

    public virtual void Pause() => IsPaused = IsStarted;

    public virtual void Resume() => IsPaused = false;

    /// <summary>Ends the run without raising events or calling the callback.</summary>
    public virtual void Stop()
    {
        if (!IsStarted)
            return;

        IsStarted = false;
        IsPaused = false;
        currentTimer = 0;
    }

    public virtual void Update(float deltaTime)
    {
        if (!IsRunning)
            return;

        if (currentTimer <= maxTime)
        {
            Advance(deltaTime, 0);
            return;
        }

        var callback = onFinishedCallback;
        onFinishedCallback = null;
        IsStarted = false;
        OnFinished?.Invoke(this);
        callback?.Invoke(this);
        if (isLoop)
            Start();
    }

    /// <summary>Drives a timer that loops without ever finishing, in place of <see cref="Update"/>.</summary>
    public virtual void LoopUpdate(float deltaTime)
    {
        if (!IsRunning)
            return;

        if (currentTimer + deltaTime <= maxTime * (LoopCount + 1))
        {
            Advance(deltaTime, maxTime * LoopCount);
            return;
        }

        currentTimer += deltaTime;
        var loopsBefore = LoopCount;
        LoopCount = maxTime > 0 ? (int)MathF.Round(currentTimer / maxTime) : loopsBefore + 1;
        for (var loop = loopsBefore; loop < LoopCount; loop++)
        {
            foreach (var missed in timerEvents.Values.ToArray())
                if (!missed.isTriggered && timerEvents.ContainsValue(missed))
                    missed.action(this);
            OnFinished?.Invoke(this);
        }
        RefreshEvents();
    }

    /// <summary>Adds an event that fires once a run, at a time from 0 to the maximum. Ignored if the name is in use.</summary>
    public void AddEvent(string eventName, float time, Action<Timer>? action)
    {
        if (!string.IsNullOrEmpty(eventName) && time >= 0 && time <= maxTime && action is not null)
            timerEvents.TryAdd(eventName, new TimerEvent(time, action));
    }

    public void SetEventTime(string eventName, float newTime)
    {
        if (newTime >= 0 && timerEvents.TryGetValue(eventName, out var timerEvent))
            timerEvent.time = newTime;
    }

    public void SetEventAction(string eventName, Action<Timer>? action)
    {
        if (action is not null && timerEvents.TryGetValue(eventName, out var timerEvent))
            timerEvent.action = action;
    }

    public void RemoveEvent(string eventName)
    {
        if (!string.IsNullOrEmpty(eventName))
            timerEvents.Remove(eventName);
    }

    /// <summary>Lets every event fire again.</summary>
    public void RefreshEvents()
    {
        foreach (var timerEvent in timerEvents.Values)
            timerEvent.isTriggered = false;
    }

    /// <summary>Hours, minutes and seconds with two digits each; the hours stop at 60.</summary>
    public static string GetTimeHHMMSS(float sec)
    {
        return $"{Part(sec / 3600)}:{Part(sec / 60 % 60)}:{Part(sec % 60)}";

        static string Part(float value) => Math.Clamp((int)MathF.Floor(value), 0, 60).ToString("00");
    }

    /// <summary>Advances the time and fires the events that are due, counted from the start of the loop.</summary>
    void Advance(float deltaTime, float loopStart)
    {
        currentTimer += deltaTime;
        OnUpdate?.Invoke(this, deltaTime);
        if (!HasDueEvent(loopStart))
            return;

        // Actions may add and remove events.
        foreach (var timerEvent in timerEvents.Values.ToArray())
        {
            if (!IsDue(timerEvent, loopStart) || !timerEvents.ContainsValue(timerEvent))
                continue;

            timerEvent.isTriggered = true;
            timerEvent.action(this);
        }
    }

    bool HasDueEvent(float loopStart)
    {
        foreach (var (_, timerEvent) in timerEvents)
            if (IsDue(timerEvent, loopStart))
                return true;

        return false;
    }

    bool IsDue(TimerEvent timerEvent, float loopStart) => !timerEvent.isTriggered && timerEvent.time + loopStart <= currentTimer;
}
