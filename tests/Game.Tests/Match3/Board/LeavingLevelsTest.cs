using System.Runtime.CompilerServices;
using Engine;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public sealed class LeavingLevelsTest : BoardTest
{
    static readonly string[] levels = ["Main/1", "Main/7", "Main/9", "Test/6", "Test/7", "Test/10", "Test/19", "Test/30"];

    [Fact]
    public void LevelsLeftAtAnyMomentLeaveNothingBehind() => PlayAndLeave(rounds: 3);

    /// <summary>The long run: <c>Game.Tests.dll -explicit only</c>.</summary>
    [Fact(Explicit = true)]
    public void TwoHundredLevelsLeaveTheHeapFlat()
    {
        PlayAndLeave(rounds: 3);
        var before = MeasureHeap();

        PlayAndLeave(rounds: 200 / levels.Length);

        var growth = MeasureHeap() - before;
        TestContext.Current.TestOutputHelper!.WriteLine($"The heap grew by {growth >> 10} KB from {before >> 10} KB.");
        Assert.InRange(growth, long.MinValue, 256 << 10);
    }

    /// <summary>Without the platform calls that this test itself has recorded.</summary>
    long MeasureHeap()
    {
        platform.calls.Clear();
        return GC.GetTotalMemory(forceFullCollection: true);
    }

    /// <summary>A board that the collector can take is held by no tween, routine, delayed call, subscription or scene object.</summary>
    void PlayAndLeave(int rounds)
    {
        var boards = new List<WeakReference>();
        var objectCounts = new List<int>();
        for (var round = 0; round < rounds; round++)
        {
            foreach (var level in levels)
                boards.Add(PlayAndLeave(level, seed: boards.Count));
            objectCounts.Add(Scenes.FindAll<Transform>(withInactive: true).Count);
        }

        // The host may remember the last level until the next one starts.
        GC.Collect();
        Assert.Equal(0, boards.SkipLast(1).Count(board => board.IsAlive));
        Assert.Equal(objectCounts[1], objectCounts[^1]);
        Assert.Empty(Errors);
    }

    /// <summary>Leaves during the introduction, at rest, or some frames into a turn, as the seed says.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference PlayAndLeave(string level, int seed)
    {
        DirectLevel.Open(level, seed);
        WaitUntil(() => Session.Board is { LevelParts.Count: > 0 });
        var board = new WeakReference(Board);
        if (seed % 5 > 0)
            WaitForFirstMove();
        if (seed % 5 > 1)
            SwipeAnyMove();
        Step(seed * 7 % 60);

        Leave();
        return board;
    }
}
