/*
 * Tests for safes, which switch between open (Safe) and closed (Safe2) as each turn passes, unless
 * chains hold them. Strikes given to PassTurn land before the switch at the end of that turn, so a
 * safe freed of its chains still switches in the same turn.
 */
using Modules.Match3;

namespace Quenlith.Tests.Match3;

public sealed class SafesTest : PassingTurnsTest
{
    [Fact]
    public void SafesOpenAndCloseWithThePlayersTurnsUnlessTheyAreChained()
    {
        Play(Level("Diamond+Safe2 Diamond+Safe Diamond+Safe+Chains"));
        AssertCells("Diamond+Safe2 Diamond+Safe Diamond+Safe+Chains");

        PassTurn();
        AssertCells("Diamond+Safe Diamond+Safe2 Diamond+Safe+Chains");

        PassTurn(() => Strike(2, 0));
        AssertCells("Diamond+Safe2 Diamond+Safe Diamond+Safe2");
    }

    [Fact]
    public void OnlyAnOpenSafeGivesUpItsDiamond()
    {
        Play(Level("Diamond+Safe2 Diamond+Safe").Goal(ObjectType.Diamond, 2));

        PassTurn(() =>
        {
            Strike(0, 0);
            Strike(1, 0);
        });

        // The closed safe ignored its strike and then opened with the turn; the open one was
        // struck and gave up its diamond.
        AssertCells("Diamond+Safe .");
        Assert.Equal([1], GoalCounts);
        Assert.Empty(Errors);
    }

    [Fact]
    public void PiecesMatchOnlyWhileTheirSafesAreOpen()
    {
        Play(Level("R+Safe2 R+Safe2 R+Safe2"));
        AssertCells("R+Safe2 R+Safe2 R+Safe2");

        PassTurn();
        // The safes open together and the three R match without a swap.
        AssertCells(". . .");
    }

    [Fact]
    public void ASafeThatFallsInSwitchesTooThoughTheLevelBeganWithoutOne()
    {
        var level = Level("""
            S
            R
            """);
        var diamond = new TextLevel("Diamond+Safe2").CellAt(0, 0).Content;
        // The spawner above holds a single object with chance 1, so the piece that drops in is
        // certain to be the diamond in a closed safe.
        level.CellAt(0, 1).CustomSpawnData = new() { Objects = [new() { ObjectData = diamond, Chance = 1 }] };
        Play(level);

        PassTurn(() => Strike(0, 0));
        // It fell in closed during this turn and was already switched at its end.
        Assert.Equal("Diamond+Safe", Describe(0, 0));

        PassTurn();
        Assert.Equal("Diamond+Safe2", Describe(0, 0));
    }
}
