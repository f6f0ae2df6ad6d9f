/*
 * Tests for layers that spread: web and oil by one cell each turn, and carpet through matches,
 * rockets and merged boosters; a last test follows the surfaces drawn for grass. PassTurn plays
 * whole turns, and an action given to it can look at the board midway, which separates oil,
 * spreading during the match, from web, spreading at the end of the turn. Where several cells
 * could be taken, the seed decides.
 */
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

public sealed class SpreadingLayersTest : PassingTurnsTest
{
    static int Count(ProtectionType type) => ProtectionManager.GetTotalProtectionsCount(Board.Cells().ToList(), type);

    [Fact]
    public void WebAndOilTakeOneCellATurnAndTheSameCellsForTheSameSeed()
    {
        var first = PlayTenTurns(seed: 7);

        Assert.Equal(first, PlayTenTurns(seed: 7));
        Assert.NotEqual(first, PlayTenTurns(seed: 8));

        List<string> PlayTenTurns(int seed)
        {
            Play(Level("""
                R+Web G B Y
                B Y V R
                V R G B
                G B Y V+Oil
                """).Goal(ProtectionType.Web, 1).Goal(ProtectionType.Oil, 1), seed);
            List<string> pictures = [];
            // One cell of each is covered at the start, so ten turns lead from 2 to 11.
            for (var covered = 2; covered <= 11; covered++)
            {
                PassTurn();
                Assert.Equal([covered, covered], [Count(ProtectionType.Web), Count(ProtectionType.Oil)]);
                // The goals began at 1 and grow with each newly covered cell, since that one must
                // be cleared too.
                Assert.Equal([covered, covered], GoalCounts);
                pictures.Add(Picture());
            }
            return pictures;
        }
    }

    [Fact]
    public void OilSpreadsWithTheMatchAndAWebAtTheEndOfTheTurn()
    {
        Play(Level("R+Web G B Y+Oil"));

        PassTurn(() =>
        {
            // Waits until the object in the last column but one is being destroyed or has gone. By
            // then the oil must have spread, but the web not yet.
            WaitUntil(() => Board[Board.Width - 2, 0].Content is not { DestroyingType: DestroyingType.None });
            AssertCells("R+Web G B+Oil Y+Oil");
        });

        AssertCells("R+Web G+Web B+Oil Y+Oil");
    }

    [Theory]
    [InlineData("R+Web .")]
    [InlineData("R+Web G+Chains")]
    [InlineData("R+Web Gnome")]
    [InlineData("R+Oil G+Grass")]
    [InlineData("R+Oil G+Ice")]
    [InlineData("R+Oil+Ice G")]
    [InlineData("R+Web+Crate G")]
    public void NothingSpreadsOntoACellThatRefusesItOrOutOfASealedOne(string picture)
    {
        // The first five pictures have a neighbour that refuses the layer; in the last two the
        // source itself is sealed, under Ice or a Crate.
        Play(Level(picture));

        PassTurn();

        AssertCells(picture);
    }

    [Fact]
    public void NothingSpreadsThroughAWallAndNoWebCatchesAnArtifact()
    {
        // G has a wall on both sides, so the only open neighbour of the web is the Artifact.
        Play(Level("Artifact R+Web G B+Oil").Wall(1, 0, Direction.Right).Wall(3, 0, Direction.Left)
            .Goal(new ArtifactTargetData { ObjectType = ObjectType.Artifact, TargetCount = 1 }));

        PassTurn();

        AssertCells("Artifact R+Web G B+Oil");
    }

    [Fact]
    public void ARemovedWebStopsAllWebsForThatTurnOnly()
    {
        // The gap keeps the two webs apart, so the second one stands still only because the first
        // was removed in that turn.
        Play(Level("R+Web # G+Web B").Goal(ProtectionType.Web, 2));

        PassTurn(() => Strike(0, 0));
        AssertCells("R # G+Web B");
        Assert.Equal([1], GoalCounts);

        PassTurn();
        AssertCells("R # G+Web B+Web");
    }

    [Fact]
    public void BlockedOilCatchesUpAtTheNextSwapAndSpreadsAgainInThatTurn()
    {
        Play(Level("R+Oil G+Ice B Y"));
        PassTurn();
        // The ice blocked the oil in the turn before; breaking it leaves that spread owed.
        Strike(1, 0);

        // The owed cell is covered by the time the action runs, and the turn's own spread then
        // takes B.
        PassTurn(() => AssertCells("R+Oil G+Oil B Y"));

        AssertCells("R+Oil G+Oil B+Oil Y");
    }

    [Theory]
    [InlineData("R+Oil+Ice", "R")]
    [InlineData("R+Oil+Chains", "R")]
    [InlineData("R+Oil+Chains2", "R+Oil+Chains")]
    [InlineData("R+Oil+Crate", "R+Oil")]
    public void BrokenIceAndChainsTakeTheOilBelowThemAlong(string before, string after)
    {
        Play(Level(before));

        // The oil goes only when the layer above breaks completely: Chains2 becomes Chains and
        // keeps it. A crate leaves the oil behind.
        Strike(0, 0);

        AssertCells(after);
    }

    [Theory]
    [InlineData("R+Carpet R G R", ".+Carpet .+Carpet .+Carpet G", 2)]
    [InlineData("R R G R+Carpet", ". . . G+Carpet", 0)]
    [InlineData("R+Carpet R+Grass G R", ".+Carpet . .+Carpet G", 1)]
    public void AMatchThatTouchesCarpetCarpetsItsBareCells(string before, string after, int laid)
    {
        // The count starts at 0 and rises with each cell laid.
        Play(Level(before).Goal(new ProtectionTargetData(ProtectionType.Carpet, true, 9, 0)));

        // The match covers x = 0 to 2. Carpet at x = 0 spreads to both other cells, 2 laid; carpet
        // at x = 3 lies outside the match and does not travel with the piece, 0 laid; a grassy
        // cell is not bare and takes none, 1 laid.
        Swap(3, 0, Direction.Left);

        AssertCells(after);
        Assert.Equal([laid], GoalCounts);
    }

    [Fact]
    public void ARocketFromCarpetCarpetsWhatItClearsButNotACrate()
    {
        Play(Level("HorizontalCracker/R+Carpet G Void+Crate2 B"));

        Strike(0, 0);
        Settle();

        // The crate only loses one health and keeps its cell free of carpet, but the carpet goes
        // on behind it.
        Assert.Equal([".+Carpet", ".+Carpet", "Void+Crate", ".+Carpet"], Enumerable.Range(0, 4).Select(x => Describe(x, 0)));
    }

    [Fact]
    public void BoostersThatMergeCarpetBothCellsIfOneIsCarpeted()
    {
        Play(Level("Bomb/R+Carpet Bomb/G"));

        Swap(0, 0, Direction.Right);

        // The bombs merge at x = 1, which had no carpet itself.
        Assert.True(Board[1, 0].HasProtection(ProtectionType.Carpet));
    }

    [Fact]
    public void TheSurfacesFollowTheHealthOfGrass()
    {
        Play(Level(".+Grass2"));
        List<int> surfaces = [SurfacesOnFirstCell()];

        for (var hit = 0; hit < 2; hit++)
        {
            Strike(0, 0);
            // The surfaces are redrawn in the next step, not by the strike.
            Step();
            surfaces.Add(SurfacesOnFirstCell());
        }

        // Each health of grass adds one surface to the one that remains without grass.
        Assert.Equal([3, 2, 1], surfaces);

        // The tile maps have a border, so the first cell lies at BorderOffset, not at 0.
        static int SurfacesOnFirstCell() => Board.Owner.FindAllInChildren<Engine.Drawing.TileLayer>()
            .Count(layer => layer.GetTile(TilemapUnit.BorderOffset, TilemapUnit.BorderOffset) is not null);
    }
}
