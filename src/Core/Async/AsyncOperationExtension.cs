using System.Collections;
using Engine;
using Engine.Platform;

namespace Modules.Async;

/// <summary>
/// Waits for asynchronous work on behalf of code that is not a component, and calls back when it is done: immediately if it already is.
/// The waits outlive scenes.
/// </summary>
public static class AsyncOperationExtension
{
    static readonly Static<AsyncOperationBehaviour?> asyncOperationBehaviour = new(() => null);
    static readonly Static<List<Routine>> allRoutines = new(() => []);

    /// <summary>Makes sure that the host of the waits exists.</summary>
    public static AsyncOperationBehaviour Initialize()
    {
        if (asyncOperationBehaviour.Value is { } known && known.IsAlive())
            return known;

        var host = new SceneObject(nameof(AsyncOperationBehaviour));
        host.MakePersistent();
        return asyncOperationBehaviour.Value = host.Add<AsyncOperationBehaviour>();
    }

    public static Routine StartRoutine(Operation operation, Action? finishCallback) =>
        Start(RunTaskAsyncInner(() => operation.IsDone, finishCallback));

    public static Routine StartRoutine(WebRequest webRequest, Action? finishCallback) =>
        Start(RunTaskAsyncInner(() => webRequest.IsDone, finishCallback));

    /// <summary>Advances the iterator one step a frame, ignoring what it yields.</summary>
    public static Routine StartRoutine(IEnumerator iterator, Action? finishCallback) =>
        Start(RunTaskInner(iterator, finishCallback));

    /// <summary>Stops a routine that was started here, without its callback. Other handles are ignored.</summary>
    public static void StopRoutine(Routine? handle)
    {
        if (handle is not null && allRoutines.Value.Remove(handle))
            handle.Stop();
    }

    static Routine Start(IEnumerator<Wait> steps)
    {
        allRoutines.Value.RemoveAll(static routine => !routine.IsRunning);
        var routine = Initialize().StartRoutine(steps);
        allRoutines.Value.Add(routine);
        return routine;
    }

    static IEnumerator<Wait> RunTaskAsyncInner(Func<bool> isDone, Action? finishCallback)
    {
        yield return Wait.Until(isDone);
        finishCallback?.Invoke();
    }

    static IEnumerator<Wait> RunTaskInner(IEnumerator iterator, Action? finishCallback)
    {
        while (iterator.MoveNext())
            yield return Wait.ForFrame;
        finishCallback?.Invoke();
    }
}
