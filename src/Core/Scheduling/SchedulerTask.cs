using Engine;

namespace Modules.Scheduling;

/// <summary>A one-shot or repeating call of the <see cref="Scheduler"/>. It is dropped when its owner is destroyed.</summary>
public sealed class SchedulerTask(
    object? target, Action? method, float interval, bool isNeedUseUnscaledDeltaTime, bool autoRemove = false)
{
    /// <summary>The owner.</summary>
    public object? Target = target;

    public Action? Method = method;

    /// <summary>Seconds until the one call, or between the calls.</summary>
    public float Interval = interval;

    /// <summary>Seconds accumulated since the last call.</summary>
    public float Elapsed;

    /// <summary>Whether it is called only once.</summary>
    public bool AutoRemove = autoRemove;

    public bool Paused;

    /// <summary>Whether it counts real time, which runs while the game is paused.</summary>
    public bool IsNeedUnscaledDeltaTime = isNeedUseUnscaledDeltaTime;

    /// <summary>Whether it is to be removed when the next frame begins.</summary>
    internal bool IsLeaving;

    public float GetRemainingTime() => Math.Max(Interval - Elapsed, 0);

    /// <summary>Whether the task belongs to the target and, if a method is given, calls that method.</summary>
    internal bool Matches(object target, Action? method) =>
        ReferenceEquals(Target, target) && (method is null || method == Method);

    /// <summary>Accumulates time and calls the method at most once; the remainder counts towards the next call.</summary>
    internal void CustomUpdate(float deltaTime)
    {
        if (Target is null || Method is null || Paused)
            return;

        if (!Target.IsAlive())
        {
            IsLeaving = true;
            return;
        }

        Elapsed += deltaTime;
        if (Elapsed < Interval)
            return;

        Elapsed -= Interval;
        IsLeaving |= AutoRemove;
        try
        {
            Method();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"A scheduled call of {Target}", Target);
        }
    }
}
