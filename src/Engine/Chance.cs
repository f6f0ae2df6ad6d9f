namespace Engine;

/// <summary>
/// The unseeded random source, for visual effects and anything else that needn't be reproducible. Levels have their own seeded
/// streams. Main thread only.
/// </summary>
public static class Chance
{
    static readonly Static<Random> random = new(() => new Random());

    /// <summary>From 0 to 1.</summary>
    public static float Value => random.Value.NextSingle();

    /// <summary>A random integer; the upper bound is exclusive.</summary>
    public static int Range(int from, int to) => random.Value.Next(from, to);

    public static float Range(float from, float to) => from + (to - from) * Value;

    /// <summary>Seeds the source, for reproducible runs.</summary>
    public static void SetSeed(int seed) => random.Value = new Random(seed);
}
