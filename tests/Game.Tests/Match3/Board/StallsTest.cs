using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

/// <summary>Unusual boards on which play could stall or never come to rest.</summary>
public sealed class StallsTest : BoardTest
{
    [Fact]
    public void AWebbedPieceLeavesItsSpawnerWithAColourAndSticksWhereItLands()
    {
        var level = new TextLevel("""
            S # # # # #
            . # # # # #
            . # R R G R
            """);
        var web = new BoardObjectData(ObjectType.Void) { Protections = [new() { ProtectionType = ProtectionType.Web, Health = 1 }] };
        level.CellAt(0, 2).CustomSpawnData = new() { Objects = [new(new(ObjectType.Object), false, 1), new(web, false, 1)] };

        Play(level);

        Assert.Null(Board[0, 2].Content);
        Assert.All([Board[0, 0].Content, Board[0, 1].Content], piece =>
            Assert.True(piece is { Color: not ObjectColor.None, Protections.Count: 1, FallModule.Enabled: false }, Picture()));
    }

    [Fact]
    public void PiecesBelowATeleportsEntryStillFall()
    {
        Play(new TextLevel("""
            . # . # # # #
            Y # # # # # #
            . # # R R G R
            """).Teleport(0, 2, 2, 2));

        Assert.Equal(ObjectColor.Yellow, Board[0, 0].Content?.Color);
    }

    [Fact]
    public void ASpawnerStartsWhenItsWallBreaksWithoutAHitOnTheCellBelow()
    {
        Play(new TextLevel("""
            S # # # # #
            . # R R G R
            """).Wall(0, 1, Direction.Down));

        Board[0, 1].BottomCellObject.Wall!.TryForceDestroy();

        WaitUntil(() => Board[0, 0].Content is not null);
    }

    [Fact]
    public void ASpawnerStartsWhenTheCrateOnItsEmptyCellBreaks()
    {
        Play("""
            S            # # # #
            .+TarvoCrate R R G R
            """);

        Swap(4, 0, Direction.Left);

        Assert.DoesNotContain(Board.SpawnManager.Spawners, spawner => spawner.CanSpawn);
        Assert.NotNull(Board[0, 0].Content);
    }

    [Fact]
    public void AGoalThatIsReachedByClearingAFinishedPartWinsTheLevel()
    {
        Play(new TextLevel("Y+Crate # R R G R # B B G B").Part(0, 0, 5, 0).Part(7, 0, 10, 0)
            .Goal(ObjectColor.Red, 3).Goal(ProtectionType.Crate, 1));

        Swipe(5, 0, Direction.Left);

        WaitUntil(() => Session.State == GameFlowState.LevelCompleted);
    }

    [Fact]
    public void PiecesThatSlideBackIntoTheirTeleportComeToRest()
    {
        Play(new TextLevel("""
            Pillow Y # # # # #
            .      B # R R G R
            """).Teleport(0, 0, 1, 1));

        Assert.True(Board.IsAtRest);
        Assert.Empty(Errors);
    }
}
