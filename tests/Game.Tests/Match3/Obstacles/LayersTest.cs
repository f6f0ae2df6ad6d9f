/*
 * Tests for the protection layers on objects and cells: the order in which hits wear them down,
 * what they block meanwhile, what they shield, and how they look. Most tests write the layers into
 * the level text, hit the cell, and read back what remains with Describe or AssertCells. A cell
 * and its content each keep their own Protections list; Oil and Tile lie in the cell's, Ice and
 * Chains in the object's. A hit wears the top layer only, so the number of strikes and their order
 * matter.
 */
using Engine.Animation;
using Modules.Match3;
using Modules.Match3.Blueprints;

namespace Quenlith.Tests.Match3;

public sealed class LayersTest : DamageTest
{
    [Fact]
    public void AStackBreaksFromTheTopAndFreesItsPiece()
    {
        Play(Level("R+Crate+Chains+Ice2"));
        var cell = Board[0, 0];
        List<string> removed = [];
        // The handler runs when the layer has already left the list, so the first of three layers
        // reports 2 left.
        ProtectableObject.ProtectionRemoved += (owner, at, layer, _) =>
            removed.Add($"{layer.ProtectionType} at {at?.X}, {owner.Protections.Count} left");

        (string Look, bool Matches, bool Moves)[] steps =
        [
            ("R+Chains+Ice2", false, false),
            ("R+Chains+Ice", false, false),
            ("R+Chains", true, false),
            ("R", true, true),
        ];
        // Crate goes first, then both health of Ice, then Chains. Chains alone let the piece match
        // but not move, which is why the flags are compared separately.
        foreach (var step in steps)
        {
            Strike(0, 0);
            Assert.Equal(step, (Describe(0, 0), !cell.DenyContentMatching, !cell.DenyContentToBeMoved));
            Assert.Equal(step.Moves, !cell.DenyContentToBeFalling);
        }

        Assert.Equal(["Crate at 0, 2 left", "Ice at 0, 1 left", "Chains at 0, 0 left"], removed);
    }

    [Theory]
    [InlineData("Bomb/R+Crate", 1)]
    [InlineData("Bomb/R+TarvoCrate", 1)]
    [InlineData("Bomb/R+Crate+TarvoCrate", 2)]
    [InlineData("Bomb/R+Ice", 0)]
    public void ABoosterIsDrawnOnlyWhenNoOpaqueLayerCoversIt(string cell, int hitsUntilVisible)
    {
        Play(Level(cell));
        // Fetched once: the same renderer is switched on when the last opaque layer breaks. Ice
        // does not hide it, so that case needs no hit.
        var skeleton = ObjectAt(0, 0).VisualComponent.MainAnimation.Get<SkeletonRenderer>();

        for (var hit = 0; hit < hitsUntilVisible; hit++)
        {
            Assert.False(skeleton.Enabled);
            Strike(0, 0);
            // The layer must be gone and the picture updated before the flag is read again.
            Step(2);
        }

        Assert.True(skeleton.Enabled);
    }

    [Fact]
    public void AMatchWearsDownWhatLiesOnItUnderItAndBesideIt()
    {
        // The swap brings R to x = 2 and completes R R R at y = 0. The match wears the tile under
        // x = 0, the crate above it, and the ice above x = 2.
        Play(Level("""
            Void+Crate2 Void+Crate   G+Ice2 B+Chains
            R+Tile2     R+Chains+Tile B     R
            """).Goal(ProtectionType.Crate, 5));

        Swap(3, 0, Direction.Left);

        // The chain takes the hit in place of its piece, which therefore strikes neither its tile nor its neighbours.
        AssertCells("""
            Void+Crate Void+Crate G+Ice B+Chains
            .+Tile     R+Tile     .     B
            """);
        // Crate2 lost one health, but no crate has broken, so nothing is counted.
        Assert.Equal([5], GoalCounts);
    }

    [Fact]
    public void AnEmptyCrateCountsAndLeavesItsCellToWhatFalls()
    {
        // The match at y = 0 breaks the crate above x = 1. The Void inside leaves nothing behind,
        // so Y falls from y = 2 to the bottom.
        Play(Level("""
            # Y          # #
            # Void+Crate # #
            R R          B R
            """).Goal(ProtectionType.Crate, 2));

        Swap(3, 0, Direction.Left);

        Assert.Equal("Y", Describe(1, 0));
        Assert.Equal([1], GoalCounts);
    }

    [Fact]
    public void AColouredCrateTakesItsColourDirectBlastsAndTools()
    {
        Play(Level("Void+Crate3/R"));
        var crate = ObjectAt(0, 0).Protections[0];

        (DamageInfo Damage, bool IsTaken)[] cases =
        [
            (new() { damageType = DamageType.NeighborMatch, color = ObjectColor.Yellow }, false),
            (new() { damageType = DamageType.NeighborMatch, color = ObjectColor.Red }, true),
            (new() { damageType = DamageType.NeighborDestroy, color = ObjectColor.Red }, false),
            (new() { damageType = DamageType.ColorBallAoe, color = ObjectColor.Blue, boosterType = BoosterType.Rainbow }, false),
            (new() { color = ObjectColor.Blue, boosterType = BoosterType.Bomb }, true),
            (new() { inLevelBoosterType = InLevelBoosterType.Trowel }, true),
        ];
        foreach (var (damage, isTaken) in cases)
        {
            // Nine is cut to the crate's maximum of 3, so each case starts from full health: 2
            // afterwards means the hit was taken, 3 that it was refused.
            crate.SetHealth(9, null);
            Strike(0, 0, damage);
            // Blue is refused from a Rainbow but taken from a Bomb, and the Trowel needs no
            // colour. Red counts as a neighbouring match but not as a neighbouring destruction.
            Assert.Equal(isTaken ? 2 : 3, crate.Health);
        }
    }

    [Fact]
    public void ALayerAboveTheContentShieldsItAndLocksTheCell()
    {
        // TarvoCrate lies above the content, so it blocks falling in, matching, moving and
        // reshuffling until it breaks.
        Play(Level("R+Tile+TarvoCrate"));
        var cell = Board[0, 0];
        Assert.True(cell is { DenyFallingTo: true, DenyContentMatching: true, DenyContentToBeMoved: true, IsSuitableToReshuffle: false });

        Strike(0, 0);

        Assert.Equal("R+Tile", Describe(0, 0));
        // The single strike went to the crate; neither the tile nor the piece lost health.
        Assert.Equal(1, ObjectAt(0, 0).Health);
        Assert.True(cell is { DenyFallingTo: false, DenyContentMatching: false, DenyContentToBeMoved: false, IsSuitableToReshuffle: true });
    }

    [Fact]
    public void LayersLieInTheOrderOfTheirPriorities()
    {
        Play(Level("R+Ice+Chains+Oil+Tile"));

        // Neighbouring layers in a list lie exactly 1 apart in depth. The order comes from their
        // priorities: the text names Ice before Chains, yet Describe below prints Chains first.
        Assert.Equal([-0.075f, 0.925f], Board[0, 0].Protections.Select(layer => layer.Transform.LocalPosition.Z));
        Assert.Equal([-0.05f, -1.05f], ObjectAt(0, 0).Protections.Select(layer => layer.Transform.LocalPosition.Z));

        // Of the cell's two layers only Oil goes; Tile stays, and the piece's own layers are not
        // touched.
        ProtectionManager.RemoveProtectionWithPositivePriority(Board[0, 0]);
        Assert.Equal("R+Tile+Chains+Ice", Describe(0, 0));
    }

    [Fact]
    public void AKilledObjectTakesNoLayerIntoItsNextLife()
    {
        Play(Level("Void+Ice2+Crate3").Goal(ProtectionType.Ice, 2));
        var killed = ObjectAt(0, 0);
        var kills = 0;
        Board.ObjectsPool.BoardObjectKilled += _ => kills++;

        // The kill bypasses the layers, yet the Ice still counts for its goal: 2 becomes 1.
        Board.DamageManager.ForceBoardObjectKill(killed);
        var reused = Board.ObjectsPool.SpawnOn(Board[0, 0], ObjectType.Object, ObjectColor.Red, hp: 0, appearAnimation: false);
        Settle();

        // This must hold for the checks below to mean anything: the pool has handed out the very
        // object that was killed.
        Assert.Same(killed, reused);
        Assert.Equal("R", Describe(0, 0));
        // The flags must be back to those of a plain piece, whatever the Void, ice and crate had
        // set.
        Assert.True(reused is { IsIndestructible: false, FallModule.Enabled: true, MoveModule.Enabled: true, ColorModule.CanBeMatched: true });
        Assert.Equal(1, kills);
        Assert.Equal([1], GoalCounts);
    }

    [Theory]
    [InlineData(ProtectionType.Ice)]
    [InlineData(ProtectionType.Chains)]
    [InlineData(ProtectionType.Crate)]
    [InlineData(ProtectionType.TarvoCrate)]
    [InlineData(ProtectionType.Tile)]
    public void EveryHealthHasItsOwnPictureAndAnEffect(ProtectionType kind)
    {
        var blueprint = Library.Blueprints![kind]!;
        var look = blueprint.Visual;
        // A layer has its picture in front of or behind the content, so the back sprite is the
        // fallback.
        var pictures = Enumerable.Range(1, blueprint.MaxHp)
            .Select(hp => look.GetSprite(ObjectColor.None, hp) ?? look.GetBackSprite(ObjectColor.None, hp));

        // Missing pictures are dropped and equal ones merged, so either would bring the count
        // below MaxHp.
        Assert.Equal(blueprint.MaxHp, pictures.OfType<object>().Distinct().Count());
        Assert.Equal(blueprint.MaxHp, look.damageVfx.Count(effect => effect is not null));
    }
}
