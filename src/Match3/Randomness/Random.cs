using Engine;

namespace Modules.Match3;

/// <summary>
/// A seeded stream of random numbers. Each one made since the level began takes the next offset from the level's seed,
/// so the order in which streams are made decides what each of them draws.
/// </summary>
public class Random
{
    static readonly Static<int> seedOfset = new(() => 0);

    readonly SubtractiveGenerator random;

    public Random() : this(Match3LevelsManager.Instance.RandomSeed) { }

    public Random(int seed) => random = new SubtractiveGenerator(unchecked(seed + ++seedOfset.Value));

    /// <summary>Resets the seed offset, so that the next stream is the first of its level.</summary>
    public static void DropSeedOffset() => seedOfset.Value = 0;

    /// <summary>A number from 0 to 1; rounding can produce 1 itself.</summary>
    public float RandomFloat => (float)random.NextDouble();

    public float RandomRange(float min, float max) => (float)(random.NextDouble() * (max - min) + min);

    /// <summary>An integer from min (inclusive) to max (exclusive).</summary>
    public int RandomRange(int min, int max) => random.Next(min, max);

    /// <summary>A random item, or the type's default for an empty list.</summary>
    public T? GetRandomObjectFrom<T>(List<T> list) => list.Count == 0 ? default : list[random.Next(list.Count)];

    /// <summary>A random item, indexed in the set's order, or the type's default for an empty set.</summary>
    public T? GetRandomObjectFrom<T>(HashSet<T> set) => set.Count == 0 ? default : set.ElementAt(random.Next(set.Count));
}
