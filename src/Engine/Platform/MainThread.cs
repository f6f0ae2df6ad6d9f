using System.Collections.Concurrent;

namespace Engine.Platform;

/// <summary>Dispatches calls from any thread to the game's main thread.</summary>
public static class MainThread
{
    static readonly Static<ConcurrentQueue<Action>> queue = new(() => new ConcurrentQueue<Action>());

    /// <summary>Runs the action at the start of the next frame, after those posted before it.</summary>
    public static void Post(Action action) => queue.Value.Enqueue(action);

    /// <summary>Called by the frame loop. What is posted meanwhile waits for the next frame.</summary>
    public static void RunPosted()
    {
        for (var left = queue.Value.Count; left > 0 && queue.Value.TryDequeue(out var action); left--)
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "A call posted to the main thread failed");
            }
        }
    }
}
