using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Engine.Platform;

/// <summary>
/// Counts the web requests that wait for a server. Without a window frames run thousands of times faster than the network,
/// and a quick answer would look like a stall of many minutes: while a transfer runs, frames keep to real time.
/// </summary>
static class Transfers
{
    static readonly Static<StrongBox<int>> running = new(() => new StrongBox<int>());

    /// <summary>Registers a transfer. Call the returned action, from any thread, when it ends.</summary>
    internal static Action Begin()
    {
        var count = running.Value;
        Interlocked.Increment(ref count.Value);
        return () => Interlocked.Decrement(ref count.Value);
    }

    /// <summary>Blocks for a frame's duration, or until all transfers have ended.</summary>
    internal static void KeepPace(float seconds)
    {
        if (!AreRunning)
            return;

        var start = Stopwatch.GetTimestamp();
        while (AreRunning && Stopwatch.GetElapsedTime(start).TotalSeconds < seconds)
            Thread.Sleep(1);
    }

    static bool AreRunning => Volatile.Read(ref running.Value.Value) > 0;
}
