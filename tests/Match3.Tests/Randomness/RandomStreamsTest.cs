using Engine;
using Engine.Platform;
using Modules.Match3.Data;

namespace Modules.Match3.Tests;

/// <summary>Boards are built from these numbers: a changed one changes every board for its seed.</summary>
public class RandomStreamsTest : Match3Test
{
    [Theory]
    [InlineData(0, new[] { 1559595546, 1755192844, 1649316166 })]
    [InlineData(1, new[] { 534011718, 237820880, 1002897798 })]
    [InlineData(42, new[] { 1434747710, 302596119, 269548474 })]
    [InlineData(-42, new[] { 1434747710, 302596119, 269548474 })]
    [InlineData(14031879, new[] { 1119874424, 763852096, 1444950002, 2004765233, 1023592555, 1805217912 })]
    public void TheNumbersOfASeedAreFixed(int seed, int[] numbers)
    {
        var generator = new SubtractiveGenerator(seed);
        Assert.Equal(numbers, numbers.Select(_ => generator.Next()));
    }

    /// <summary>The library's seeded generator uses the same algorithm, though .NET does not promise to keep it.</summary>
    [Fact]
    public void EveryKindOfDrawAgreesWithTheLibrary()
    {
        foreach (var seed in new[] { 0, 7, -7, 161803398, int.MaxValue, int.MinValue })
        {
            var (generator, library) = (new SubtractiveGenerator(seed), new System.Random(seed));
            for (var i = 0; i < 2000; i++)
            {
                Assert.Equal(library.Next(), generator.Next());
                Assert.Equal(library.NextDouble(), generator.NextDouble());
                Assert.Equal(library.Next(i), generator.Next(i));
                Assert.Equal(library.Next(-i, i * i), generator.Next(-i, i * i));
                Assert.Equal(library.Next(int.MinValue, int.MaxValue - i), generator.Next(int.MinValue, int.MaxValue - i));
            }
        }
    }

    [Theory]
    [InlineData(0, 1119874424)]
    [InlineData(1, 763852096)]
    [InlineData(2, 1444950002)]
    [InlineData(5, 1805217912)]
    [InlineData(9999, 488635886)]
    public void ThePlaysSeedFollowsFromTheNumberThatTheHistoryLeaves(int left, int seed)
    {
        Resources.Register(Settings.AssetName, () => new Settings { MaxRandomSeed = left + 1, SeedReiterativeLimit = left + 1 });
        SeedHistoryHolder.Save([.. Enumerable.Range(0, left)]);

        Levels.RandomizeSeed();

        Assert.Equal(seed, Levels.RandomSeed);
    }

    [Fact]
    public void TheLastPlaysDoNotComeAgain()
    {
        Resources.Register(Settings.AssetName, () => new Settings { MaxRandomSeed = 5, SeedReiterativeLimit = 3 });

        var picks = new List<int>();
        for (var i = 0; i < 100; i++)
            picks.Add(SeedHistoryHolder.FetchRandomNumber());

        for (var i = 3; i < picks.Count; i++)
            Assert.DoesNotContain(picks[i], picks[(i - 3)..i]);
        Assert.Equal(picks[^3..], SeedHistoryHolder.Load());
        Assert.Equal($"[{string.Join(',', picks[^3..])}]", Preferences.Current.GetString("random_seed_hystory"));
    }

    [Theory]
    [InlineData("[1,2")]
    [InlineData("{}")]
    [InlineData("[\"x\"]")]
    [InlineData("[0,1,2,3,4]")]
    public void AHistoryThatCannotBeUsedIsForgotten(string stored)
    {
        Resources.Register(Settings.AssetName, () => new Settings { MaxRandomSeed = 5 });
        Preferences.Current.SetString(SeedHistoryHolder.RandomSeedHistory, stored);

        Assert.InRange(SeedHistoryHolder.FetchRandomNumber(), 0, 4);
        Assert.Single(SeedHistoryHolder.Load());
    }

    /// <summary>The streams of a level are those of the board, of its own table, and of each spawner. Each takes the next seed.</summary>
    [Fact]
    public void OneSeedGivesEachStreamOfALevelTheSameNumbers()
    {
        var streams = FirstDraws(seed: 1234);

        Assert.Equal(streams, FirstDraws(seed: 1234));
        for (var i = 0; i < streams.Count; i++)
        {
            var generator = new SubtractiveGenerator(1234 + 1 + i);
            Assert.Equal(streams[i].Select(_ => (float)generator.NextDouble()), streams[i]);
        }
    }

    static List<float[]> FirstDraws(int seed)
    {
        Random.DropSeedOffset();
        Levels.RandomSeed = seed;
        var table = new SpawnData([0.2f, 0.2f, 0.2f, 0.2f, 0.2f, 0, 0], useDefaultData: true);
        SpawnData[] spawners = [table.Clone(), table.Clone(), table.Clone()];

        List<SpawnObject> row = [new(new BoardObjectData(), false, 1)];
        return
        [
            [.. Enumerable.Range(0, 50).Select(_ => Levels.RandomFloat)],
            .. spawners.Prepend(table).Select(stream => Enumerable.Range(0, 50).Select(_ => stream.GetChance(row)).ToArray()),
        ];
    }
}
