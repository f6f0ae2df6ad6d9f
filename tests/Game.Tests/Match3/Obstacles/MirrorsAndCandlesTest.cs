/*
 * Tests for mirrors, which turn into a piece of the colour that hit them first, and for candles,
 * which lose health to hits and regain it in turns without one. Mirrors are checked once the board
 * has settled. Candle growth needs whole turns, which PassTurn plays with an optional strike
 * inside.
 */
using Modules.Match3;

namespace Quenlith.Tests.Match3;

public sealed class MirrorsAndCandlesTest : PassingTurnsTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMirrorBesideAMatchLeavesAPieceOfItsColor(bool isGoal)
    {
        // The swap makes R R R at x = 1 to 3, beside the mirror. With the Gnome goal nothing can
        // count, so 2 stays.
        Play(Level("Mirror R R G R").Goal(isGoal ? ObjectType.Mirror : ObjectType.Gnome, 2));
        var mirror = ObjectAt(0, 0);

        Swap(4, 0, Direction.Left);

        AssertCells("R . . . G");
        Assert.Equal([isGoal ? 1 : 2], GoalCounts);
        // Without a goal for it, the mirror itself becomes the piece and stays the same object;
        // the goal case leaves this open.
        Assert.True(isGoal || mirror == ObjectAt(0, 0));
        Assert.True(ObjectAt(0, 0) is { IsIndestructible: false, MoveModule.Enabled: true, FallModule.Enabled: true });
    }

    [Fact]
    public void AMirrorKeepsTheColorOfItsFirstHitAndThePieceMatchesAtOnce()
    {
        Play(Level("Mirror G G"));

        // Green comes first, so the row becomes G G G and clears without a swap; a red piece would
        // stay.
        Strike(0, 0, new DamageInfo { color = ObjectColor.Green });
        Strike(0, 0, new DamageInfo { color = ObjectColor.Red });
        Settle();

        AssertCells(". . .");
    }

    [Fact]
    public void AHitWithoutAColorTakesOneThatIsOnTheBoard()
    {
        Play(Level("Mirror"));

        Strike(0, 0, new DamageInfo { color = ObjectColor.None });
        Settle();

        Assert.Contains(Describe(0, 0), (string[])["O", "D"]);
    }

    [Fact]
    public void ACandleGrowsBackOnlyInTurnsWithoutAHit()
    {
        Play(Level("Candle3"));

        // Two turns with a hit take 3 to 1 without regrowth; the idle turn then gives one back.
        PassTurn(() => Strike(0, 0));
        PassTurn(() => Strike(0, 0));
        AssertCells("Candle");

        PassTurn();
        AssertCells("Candle2");
    }

    [Fact]
    public void ACandleIsCollectedAtItsLastHealthOrByAToolAndStaysWhenNoGoalNeedsIt()
    {
        Play(Level("Candle3 Candle3 Candle3").Goal(ObjectType.Candle, 2).Goal(ObjectColor.Red, 1));

        Strike(0, 0, new DamageInfo { cell = Board[0, 0], inLevelBoosterType = InLevelBoosterType.Hammer });
        // The hammer took the first candle at full health; three hits take the second and meet the
        // goal. The third then stops at one health, even after four hits.
        for (var hit = 0; hit < 3; hit++)
            Strike(1, 0);
        for (var hit = 0; hit < 4; hit++)
            Strike(2, 0);

        AssertCells(". . Candle");
        Assert.Equal([0, 1], GoalCounts);
    }
}
