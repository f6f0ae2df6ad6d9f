using System.Numerics;
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

public sealed class BigObjectsTest : DamageTest
{
    [Fact]
    public void ABigObjectFallsAsAWholeOnceAllCellsBelowAreFree()
    {
        Play(Level("""
            .           .
            BigArtifact .
            Pillow      Pillow
            """));
        var big = ObjectAt(0, 1);

        Strike(0, 0);
        Settle();
        Assert.Equal([(0, 1), (1, 1), (0, 2), (1, 2)], CellsHolding(big));

        Strike(1, 0);
        Pass(2);
        Assert.Equal([(0, 0), (1, 0), (0, 1), (1, 1)], CellsHolding(big));
        Assert.Same(Board[0, 0], big.Cell);
        Assert.Equal(new Vector3(64, 64, -3), big.Transform.LocalPosition);
    }

    /// <summary>Its left half stands in a stream that falls down, its right half in one that flows to the right.</summary>
    [Fact]
    public void ABigObjectBetweenTwoStreamsBuriesNothing()
    {
        Play(Level("""
            .           .> .>
            BigArtifact .> .>
            .           R  .
            """));
        var (big, piece) = (ObjectAt(0, 1), ObjectAt(1, 0));

        Board.ProcessTurn();
        Settle();
        Assert.Equal([(0, 1), (1, 1), (0, 2), (1, 2)], CellsHolding(big));
        Assert.Same(piece, ObjectAt(1, 0));

        StrikeAndSettle(1, 0);
        Assert.Equal([(0, 0), (1, 0), (0, 1), (1, 1)], CellsHolding(big));
    }

    [Fact]
    public void ABigObjectGoesRoundABendWhenItHasArrivedThereCompletely()
    {
        Play(Level("""
            .           .  .  .
            BigArtifact .  .  .
            .>          .> .> .>
            .>          .> .> .>
            """));

        AssertCells("""
            . . .           .
            . . .           .
            . . BigArtifact BigArtifact
            . . BigArtifact BigArtifact
            """);
    }

    [Theory]
    [InlineData(Direction.Down, 1, 2)]
    [InlineData(Direction.Up, 1, 0)]
    [InlineData(Direction.Left, 2, 1)]
    [InlineData(Direction.Right, 0, 1)]
    public void ATurnedObjectRunsBackwardsFromItsAnchor(Direction facing, int tailX, int tailY)
    {
        Play(Level(". . .\n. . .\n. . ."));

        var rocket = Board.ObjectsPool.SpawnOn(
            Board[1, 1], ObjectType.ToyRocket, null, hp: 0, appearAnimation: false, externalData: new ToyRocketData(ObjectColor.Red, facing));

        Assert.Equal([Board[1, 1], Board[tailX, tailY]], rocket.BigObjectComponent!.BigObjectCells);
        Assert.True(Board[tailX, tailY].IsSlaveCell);
        Assert.Equal(new Vector3((tailX - 1) * 64, (tailY - 1) * 64, -3), rocket.Transform.LocalPosition);
    }

    [Fact]
    public void AKilledBigObjectFreesItsCellsAndCanBeBigAgainInTheSameFrame()
    {
        Play(Level("""
            .           . . .
            BigArtifact . . .
            """));
        var first = ObjectAt(0, 0);

        first.Kill(Board);
        Assert.Empty(CellsHolding(first));
        var second = Board.ObjectsPool.SpawnOn(Board[2, 0], ObjectType.BigArtifact, null, hp: 0, appearAnimation: false);
        Settle();

        Assert.Equal([(2, 0), (3, 0), (2, 1), (3, 1)], CellsHolding(second));
        Assert.Same(second.BigObjectComponent, second.Find<BigObjectComponent>());
    }

    static (int, int)[] CellsHolding(BoardObject big) =>
        [.. Board.Cells().ToList().Where(cell => cell.Content == big).Select(cell => (cell.X, cell.Y))];
}
