namespace Bench;

/// <summary>Checks measurements against their limits, and tracks whether all were kept.</summary>
sealed class Limits
{
    internal bool AreKept { get; private set; } = true;

    internal void AtMost(double limit, double value, string what) => Report(value <= limit, $"{what}: {value:G3}, at most {limit:G3}");

    internal void AtLeast(double limit, double value, string what) => Report(value >= limit, $"{what}: {value:G4}, at least {limit:G4}");

    void Report(bool isKept, string text)
    {
        AreKept &= isKept;
        Console.WriteLine($"  {(isKept ? "ok    " : "BROKEN")} {text}");
    }
}
