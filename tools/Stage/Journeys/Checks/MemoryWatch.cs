namespace Stage.Journeys;

/// <summary>
/// Fails when the managed memory keeps growing. It takes a sample at each won level, and judges by the lowest of every five: levels
/// differ in size, and caches fill in steps, but a leak lifts the floor again and again.
/// </summary>
sealed class MemoryWatch
{
    internal const long Megabyte = 1 << 20;

    const int SamplesPerFloor = 5;
    const int RisesOfALeak = 4;
    const long LeastRise = Megabyte;

    /// <summary>Resources stay loaded once they were used; those of the whole game take about 20 MB.</summary>
    const long CacheAllowance = 25 * Megabyte;

    readonly List<long> samples = [];

    internal bool IsSampleDue(int levelsWon) => samples.Count < levelsWon;

    internal void Add(long bytes)
    {
        samples.Add(bytes);
        if (samples.Count % SamplesPerFloor != 0)
            return;

        var floors = samples.Chunk(SamplesPerFloor).Select(chunk => chunk.Min()).TakeLast(RisesOfALeak + 1).ToList();
        var rises = floors.Zip(floors.Skip(1)).Count(pair => pair.Second - pair.First >= LeastRise);
        if (rises == RisesOfALeak && floors[^1] > samples.Min() + CacheAllowance)
            throw new ScriptException($"memory keeps growing: {string.Join(", ", floors.Select(floor => floor / Megabyte))} MB.");
    }
}
