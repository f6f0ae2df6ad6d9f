namespace Engine;

/// <summary>
/// The general random source, for looks and everything else that needn't come out the same again. Levels draw from seeded
/// streams of their own. Main thread only.
/// </summary>
public static class Chance
{
    static readonly Static<Random> random = new(() => new Random());

    /// <summary>From 0 to 1.</summary>
    public static float Value => random.Value.NextSingle();

    /// <summary>A whole number from the first up to, but not including, the second.</summary>
    public static int Range(int from, int to) => random.Value.Next(from, to);

    public static float Range(float from, float to) => from + (to - from) * Value;

    /// <summary>Makes the numbers that follow the same every time, for runs that are compared.</summary>
    public static void SetSeed(int seed) => random.Value = new Random(seed);
}
