/*
 * Tests for toys hidden under tiles, which are collected when the last tile over their cells
 * breaks. Hidden turns areas into a level goal with one toy for each area; opening the level lays
 * the toys, and Toys then reads the board's current list. The goal count drops at the break, while
 * the toy itself leaves the list only after its flight.
 */
using Engine;
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

public sealed class HiddenToysTest : DamageTest
{
    const string TiledRow = ".+Tile .+Tile .+Tile .+Tile";

    static IReadOnlyList<UnderTileObject> Toys => Board.UnderTilesObjectsManager!.UnderTiledObjects;

    static UnderTileObjectPlacementArea Area(int width, int height, int left, int right, int top = 0) =>
        new() { objectSize = new Vector2Int(width, height), leftBorder = left, rightBorder = right, topBorder = top };

    static UnderTileTargetData Hidden(params List<UnderTileObjectPlacementArea> areas) => new((ushort)areas.Count, areas);

    [Fact]
    public void AToyFliesToItsGoalWhenTheLastTileOverItBreaks()
    {
        Play(Level("""
            .+Tile .+Tile2 .+Tile
            .+Tile .+Tile .+Tile
            """).Goal(Hidden(Area(2, 2, left: 0, right: 1, top: 1), Area(1, 1, left: 2, right: 2))));
        // The reference is kept because the list shrinks once this toy has gone.
        var toy = Toys[0];
        Assert.Equal((ScreenPointOf(0, 0) + ScreenPointOf(1, 1)).X / 2, Match3Camera.WorldToScreenPoint(toy.Transform.Position).X, tolerance: 1);

        // One round breaks three of the four tiles; (1, 1) has two health and still covers the
        // toy, so the goal stays at 2.
        foreach (var cell in toy.ContainedCells)
            Strike(cell.X, cell.Y);
        Assert.Equal([2], GoalCounts);

        Strike(1, 1);
        Assert.Equal([1], GoalCounts);
        Assert.True(Board.TargetManager.IsAnyTargetProcessing);

        WaitUntil(() => !toy.IsAlive());
        Assert.Single(Toys);
        Assert.Null(Board[0, 0].UnderTileObject);
        Assert.False(Board.TargetManager.IsAnyTargetProcessing);
    }

    [Fact]
    public void AToyLiesAnywhereInItsAreaButNeverBeginsInTheLastColumn()
    {
        // The query is lazy: each level opens while the assertion enumerates, and its toy is read
        // before the next seed replaces it.
        var columns = Enumerable.Range(1, 8).Select(seed =>
        {
            Open(Level(TiledRow).Goal(Hidden(Area(1, 1, left: 1, right: 3))), seed);
            return Toys[0].ContainedCells[0].X;
        });

        // The area runs from column 1 to 3, but 3 is the last column and is left out.
        Assert.Equal([1, 2], columns.Distinct().Order());
    }

    [Fact]
    public void AToyThatCannotFitIsLaidInTheCornerOfItsAreaAndCanBeFound()
    {
        // A toy two cells high cannot fit on one row, so it is laid at its left border, x = 1, and
        // an error is logged.
        Play(Level(TiledRow).Goal(Hidden(Area(1, 2, left: 1, right: 3), Area(1, 1, left: 0, right: 0))));

        Strike(1, 0);

        Assert.Equal([1], GoalCounts);
        Assert.Contains("does not fit", Assert.Single(Errors));
    }

    [Fact]
    public void ToysThatOverlapAreBothFound()
    {
        Play(Level(TiledRow).Goal(Hidden(Area(1, 1, left: 0, right: 0), Area(2, 1, left: 0, right: 1))));

        // The toys share x = 0, so that tile is broken last and frees both.
        Strike(1, 0);
        Strike(0, 0);

        Assert.Equal([0], GoalCounts);
    }
}
