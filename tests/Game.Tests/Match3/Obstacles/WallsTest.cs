/*
 * Tests for walls between two cells: which damage breaks each kind, from which side, and how a
 * piece falls where a wall stands or has broken. Most tests strike a cell beside the wall with a
 * hand-made DamageInfo, whose type, booster, direction and cell decide the outcome. The last test
 * uses a real match instead.
 */
using Modules.Match3;

namespace Quenlith.Tests.Match3;

public sealed class WallsTest : DamageTest
{
    /// <summary>
    /// Looked up anew on each read, so null means that the wall has broken.
    /// </summary>
    static Wall? WallRightOfFirstCell => Board[0, 0].RightCellObject.Wall;

    [Theory]
    [InlineData(WallType.Bamboo, DamageType.NeighborMatch, BoosterType.None, Direction.Right, true)]
    [InlineData(WallType.Bamboo, DamageType.NeighborMatch, BoosterType.None, Direction.Left, false)]
    [InlineData(WallType.Bamboo, DamageType.Match, BoosterType.None, Direction.Everywhere, false)]
    [InlineData(WallType.Bamboo, DamageType.NeighborDestroy, BoosterType.Bomb, Direction.Right, false)]
    [InlineData(WallType.Bamboo, DamageType.ColorBallAoe, BoosterType.Rainbow, Direction.Right, true)]
    [InlineData(WallType.Stone, DamageType.ColorBallAoe, BoosterType.Rainbow, Direction.Right, false)]
    [InlineData(WallType.Stone, DamageType.UsualDestroy, BoosterType.HorizontalRocket, Direction.Horizontal, true)]
    [InlineData(WallType.Stone, DamageType.UsualDestroy, BoosterType.VerticalRocket, Direction.Vertical, false)]
    public void AWallBreaksOnlyToWhatItsKindAccepts(WallType kind, DamageType type, BoosterType booster, Direction sides, bool breaks)
    {
        // The wall is on the right of the struck cell. Left and Vertical miss that side, while
        // Everywhere includes it and still fails, because Bamboo does not accept the type Match.
        Play(Level(". .").Wall(0, 0, Direction.Right, kind));

        Strike(0, 0, new DamageInfo { damageType = type, boosterType = booster, direction = sides });

        Assert.Equal(breaks, WallRightOfFirstCell is null);
    }

    [Fact]
    public void IronFallsOnlyToOneBlastFromBothSides()
    {
        Play(Level(". .").Wall(0, 0, Direction.Right, WallType.Iron));

        // These two hits reach both sides, but as two separate blasts, so the iron holds.
        Strike(0, 0, Blast(ObjectType.Bomb));
        Strike(1, 0, Blast(ObjectType.Bomb));
        StrikeBothSides(Blast(ObjectType.RocketBooster));
        StrikeBothSides(new DamageInfo { damageType = DamageType.NeighborMatch });
        Assert.NotNull(WallRightOfFirstCell);

        StrikeBothSides(Blast(ObjectType.Bomb));
        Assert.Null(WallRightOfFirstCell);

        // The boosterType is Bomb in both uses, so only the type tells the blast that breaks iron
        // from the one that does not.
        static DamageInfo Blast(ObjectType source) => new() { type = source, boosterType = BoosterType.Bomb };

        // The same DamageInfo goes to both cells and so counts as one blast.
        static void StrikeBothSides(DamageInfo damage)
        {
            Strike(0, 0, damage);
            Strike(1, 0, damage);
        }
    }

    [Fact]
    public void ACoveredWallIsReachedOnlyFromItsOpenSide()
    {
        // Three health keep the crate in place through both strikes.
        Play(Level(".+TarvoCrate3 .").Wall(0, 0, Direction.Right));

        Strike(0, 0, new DamageInfo { damageType = DamageType.NeighborMatch, cell = Board[0, 0] });
        Assert.NotNull(WallRightOfFirstCell);

        // The struck cell is the same as before; only the damage's own cell has changed, to the
        // side without a crate.
        Strike(0, 0, new DamageInfo { damageType = DamageType.NeighborMatch, cell = Board[1, 0] });
        Assert.Null(WallRightOfFirstCell);
    }

    [Theory]
    [InlineData(WallType.Bamboo, 0)]
    [InlineData(WallType.Iron, 1)]
    public void APieceFallsThroughABrokenWallAndSlidesPastAStandingOne(WallType kind, int column)
    {
        // The wall lies between Y at (0, 1) and the match below it. Bamboo breaks with the match,
        // so Y falls straight to x = 0; Iron stands, so Y slides to x = 1.
        Play(Level("""
            Y # # #
            R R B R
            """).Wall(0, 1, Direction.Down, kind));

        Swap(3, 0, Direction.Left);

        Assert.Equal("Y", Describe(column, 0));
    }
}
