/*
 * Tests for toy rockets, which fill as pieces of their colour are destroyed and then fly along a
 * line. Load gives a rocket in the level data its colour, need, order and direction, and must run
 * through With before Play builds the board. Destroy then breaks pieces one by one in the bottom
 * row, and Fills or FillAt reads the gauges. Only rockets of the lowest order still in play are
 * filled; the rest wait.
 */
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

public class ToyRocketsTest : DamageTest
{
    const string ThreeRockets = """
        ToyRocket ToyRocket ToyRocket # # # # # # # # #
        .         .         .         R G R B R B R B R
        """;

    [Fact]
    public void RocketsOfTheLowestOrderFillInTurnAndTheOthersWait()
    {
        Play(Level(ThreeRockets).With(level =>
        {
            Load(level, 0, 1, ObjectColor.Red, needs: 2);
            Load(level, 1, 1, ObjectColor.Red, needs: 2);
            Load(level, 2, 1, ObjectColor.Blue, needs: 2, order: 2);
        }));
        Assert.Equal("ToyRocket/B", Describe(2, 1));

        // Blue at x = 6 is lost on the waiting third rocket. The two reds go to the first two in
        // turn, so each has 1 of 2.
        Destroy(6, 3, 5);
        Assert.Equal([0.5f, 0.5f, 0], Fills());

        // The first rocket is red itself, and fills the second as it leaves.
        Destroy(7);
        Assert.Equal([null, null, 0], Fills());

        // Both red rockets are gone, so order 2 is now the lowest and this blue counts.
        Destroy(8);
        Assert.Equal([null, null, 0.5f], Fills());
    }

    [Fact]
    public void ARocketThatWasRemovedNoLongerHoldsBackTheNext()
    {
        Play(Level(ThreeRockets).With(level =>
        {
            Load(level, 0, 1, ObjectColor.Green, needs: 2);
            Load(level, 1, 1, ObjectColor.Red, needs: 2, order: 2);
            Load(level, 2, 1, ObjectColor.Blue, needs: 2, order: 3);
        }));

        // The green rocket of order 1 is removed unfilled, and order 2 takes over at the next red.
        Board.DamageManager.ForceBoardObjectKill(ObjectAt(0, 1));
        Destroy(3);

        Assert.Equal([null, 0.5f, 0], Fills());
    }

    [Fact]
    public void ARocketThatPlayHasLeftBehindNoLongerHoldsBackTheNext()
    {
        Play(new TextLevel("""
            O D V ToyRocket  O D V ToyRocket
            V O R .          V O R .
            R R G D          R R G Y
            """).Part(0, 0, 3, 2).Part(4, 0, 7, 2).Scrolling(4).Goal(ObjectColor.Red, 9).With(level =>
        {
            // Nine blue pieces are never destroyed, so this rocket is still unfilled when play
            // scrolls on to x = 4.
            Load(level, 3, 2, ObjectColor.Blue, needs: 9);
            Load(level, 7, 2, ObjectColor.Red, needs: 4, order: 2);
        }));

        Swap(2, 0, Direction.Up);
        Assert.Equal(4, Board.PartStartCellCoordinates.x);
        Swap(6, 0, Direction.Up);

        // One match of three red pieces fills 3 of 4.
        Assert.Equal(0.75f, FillAt(7, 2));
    }

    [Fact]
    public void TheLineStripsLayersAndTreatsEachKindInItsOwnWay()
    {
        // The line runs from x = 3 to 9, and each goal has one matching object on it, so each
        // drops from 2 to 1.
        var level = Level("R . ToyRocket Pillow3 G+Ice3 Artifact Candle3 Diamond+Safe2 MailBox Gift")
            .Goal(ObjectType.Candle, 2).Goal(ObjectType.Diamond, 2).Goal(ObjectColor.Green, 2);
        Play(level.With(data => Load(data, 2, 0, ObjectColor.Red, needs: 1, direction: Direction.Right)));

        Destroy(0);

        // One pass takes the Pillow with all its health, and the piece together with its three
        // layers of ice. The Artifact stays. The last two cells vary and are checked by type
        // below.
        AssertCells(". . . . . Artifact . . * *");
        Assert.Equal([1, 1, 1], GoalCounts);
        Assert.True(Board.Cells().Any(cell => cell.Content?.ObjectType == ObjectType.Mail));
        Assert.NotEqual(ObjectType.Gift, Board[9, 0].Content?.ObjectType);
        Assert.True(Board.Cells().Any(cell => cell.Content is { IsBooster: true }));
    }

    [Fact]
    public void ARocketOnCarpetCarpetsItsCellsAndItsLineAndLeavesItsColourInAMirror()
    {
        Play(Level("R .+Carpet ToyRocket . Mirror Void+Crate3")
            .With(data => Load(data, 2, 0, ObjectColor.Red, needs: 1, direction: Direction.Right)));

        Destroy(0);

        // Only x = 1 had carpet at first; the launch lays it on x = 2 to 4. The mirror becomes a
        // piece in the rocket's red.
        AssertCells(". .+Carpet .+Carpet .+Carpet R+Carpet *");
        Assert.Empty(Errors);
    }

    /// <summary>
    /// The text must already have put a rocket on this cell, since the data is attached to its
    /// content.
    /// </summary>
    static void Load(LevelData level, int x, int y, ObjectColor color, int needs, int order = 1, Direction direction = Direction.Up) =>
        level.Board!.CellAt(x, y).Content!.externalData = new ToyRocketData(color, random: false, needs, order, direction);

    /// <summary>The gauges of the three rockets; null for one that is gone.</summary>
    static float?[] Fills() => [.. Enumerable.Range(0, 3).Select(x => FillAt(x, 1))];

    /// <summary>
    /// Null for an empty cell and also for content without a gauge, so another piece in the
    /// rocket's place reads as gone.
    /// </summary>
    static float? FillAt(int x, int y) => Board[x, y].Content?.Owner.FindInChildren<ToyRocketProgressBar>()?.ActualFill;

    void Destroy(params int[] columns)
    {
        // Settling after each piece lets a filled rocket leave before the next one is counted.
        foreach (var x in columns)
            StrikeAndSettle(x, 0);
    }
}
