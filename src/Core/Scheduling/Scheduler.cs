using Engine;
using Modules.Logging;
using Modules.Singletons;

namespace Modules.Scheduling;

/// <summary>
/// Calls actions later, once or repeatedly, in scaled or unscaled time. Each call belongs to an owner. The schedule only
/// changes when a frame begins, so actions may schedule and unschedule as they like.
/// </summary>
public sealed class Scheduler : SingletonComponent<Scheduler>
{
    readonly List<SchedulerTask> schedulers = [];

    /// <summary>
    /// Tasks that join the schedule in the next frame. Locked, because other threads schedule calls to get back to the main thread.
    /// </summary>
    readonly List<SchedulerTask> addList = [];

    /// <summary>A copy of the calls that are still to come, for tools that look for leaks.</summary>
    public List<SchedulerTask> PendingTasks
    {
        get
        {
            lock (addList)
                return [.. schedulers.Concat(addList).Where(task => !task.IsLeaving)];
        }
    }

    /// <summary>Calls the action every frame.</summary>
    public void ScheduleMethod(object target, Action selector) => ScheduleMethod(target, selector, 0, false);

    /// <summary>Calls the action repeatedly. If it is already scheduled for this target, its interval is updated and restarted.</summary>
    public void ScheduleMethod(object target, Action selector, float pInterval, bool isNeedUnscaledDeltaTime)
    {
        var known = Find(target, selector);
        foreach (var task in known)
        {
            CustomDebug.Log($"Scheduler: update interval for method {selector} from: {task.Interval} to: {pInterval}");
            task.Interval = pInterval;
            task.Elapsed = 0;
        }

        if (known.Count == 0)
            Add(new SchedulerTask(target, selector, pInterval, isNeedUnscaledDeltaTime));
    }

    /// <summary>Calls the action once after the delay, in the next frame at the earliest. Thread-safe.</summary>
    public SchedulerTask CallMethodWithDelay(object target, Action selector, float delay, bool isNeedUnscaledDeltaTime) =>
        Add(new SchedulerTask(target, selector, delay, isNeedUnscaledDeltaTime, autoRemove: true));

    public void UnscheduleAllMethodForTarget(object target) => Find(target).ForEach(UnscheduleTask);

    public void UnscheduleMethod(object target, Action selector) => Find(target, selector).ForEach(UnscheduleTask);

    public void UnscheduleTask(SchedulerTask unTask) => unTask.IsLeaving = true;

    public void PauseMethod(object target, Action selector) => Find(target, selector).ForEach(Pause);

    public void UnpauseMethod(object target, Action selector) => Find(target, selector).ForEach(Unpause);

    public void PauseAllMethodForTarget(object target) => Find(target).ForEach(Pause);

    public void UnpauseAllMethodForTarget(object target) => Find(target).ForEach(Unpause);

    protected override void OnFrame(float deltaTime)
    {
        lock (addList)
        {
            schedulers.AddRange(addList);
            addList.Clear();
        }
        schedulers.RemoveAll(static task => task.IsLeaving);

        foreach (var task in schedulers)
            task.CustomUpdate(task.IsNeedUnscaledDeltaTime ? Time.RealDelta : deltaTime);
    }

    static void Pause(SchedulerTask task) => task.Paused = true;

    static void Unpause(SchedulerTask task) => task.Paused = false;

    SchedulerTask Add(SchedulerTask task)
    {
        lock (addList)
            addList.Add(task);
        return task;
    }

    /// <summary>The tasks of one action; a null action has none.</summary>
    List<SchedulerTask> Find(object target, Action? selector) => selector is null ? [] : FindMatching(target, selector);

    List<SchedulerTask> Find(object target) => FindMatching(target, null);

    List<SchedulerTask> FindMatching(object target, Action? selector)
    {
        lock (addList)
            return [.. schedulers.Concat(addList).Where(task => task.Matches(target, selector))];
    }
}
