using System.Diagnostics;

namespace Bench.Frames;

/// <summary>Times short runs on a machine that may be busy.</summary>
static class Stopclock
{
    /// <summary>The shortest of several runs in seconds, since other programs can only add time.</summary>
    internal static double Best(Action run, Action? cleanUp = null, int runs = 9)
    {
        var best = double.MaxValue;
        for (var i = 0; i < runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            run();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalSeconds);
            cleanUp?.Invoke();
        }

        return best;
    }
}
