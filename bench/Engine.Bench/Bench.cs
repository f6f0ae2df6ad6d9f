using System.Diagnostics;

namespace Engine.Bench;

/// <summary>Measures within one run and remembers whether a limit was broken.</summary>
static class Bench
{
    internal static bool HasFailed { get; private set; }

    /// <summary>The shortest of several runs in seconds: what the machine does besides only ever adds.</summary>
    internal static double Seconds(Action run, Action? cleanUp = null, int runs = 9)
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

    internal static void Check(string what, double value, string unit, double limit, bool isLeast = false)
    {
        var holds = isLeast ? value >= limit : value <= limit;
        HasFailed |= !holds;
        Console.WriteLine($"{(holds ? "ok  " : "FAIL")} {what}: {value:0.#} {unit} ({(isLeast ? "at least" : "at most")} {limit:0.#})");
    }
}
