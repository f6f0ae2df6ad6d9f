namespace Bench;

/// <summary>Compares what was measured with what is allowed, and remembers whether all was well.</summary>
sealed class Limits
{
    internal bool AreKept { get; private set; } = true;

    /// <summary>Holds a value to its limit.</summary>
    internal void AtMost(double limit, double value, string what)
    {
        var isKept = value <= limit;
        AreKept &= isKept;
        Console.WriteLine($"  {(isKept ? "ok    " : "BROKEN")} {what}: {value:G3}, at most {limit:G3}");
    }
}
