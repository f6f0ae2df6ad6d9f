/*
 * Tests for teleports that carry falling pieces into a part of the board with another gravity; "<"
 * in the text makes it pull left. A Pillow blocks the exit until it is struck, which starts the
 * flow. While a piece passes, a copy of it sinks at the entry as the piece itself emerges at the
 * exit.
 */
using Modules.Match3;

namespace Quenlith.Tests.Match3;

public sealed class TeleportsTest : DamageTest
{
    [Fact]
    public void PiecesStreamIntoAnotherGravityAndTheirCopiesCountForNothing()
    {
        Play(Level("""
            G      # #  #  #
            B+Safe # #  #  #
            Y      # .< .< Pillow<
            """).Teleport(0, 0, 4, 0).Goal(ProtectionType.Safe, 3));
        Strike(4, 0);
        var kills = 0;
        // Subscribed after the strike, so the Pillow's own end is not counted.
        BoardObject.PreKill += _ => kills++;

        Settle();

        // The lowest piece leaves first and slides furthest left, so the column keeps its order
        // along the row.
        AssertCells("""
            . # # #      #
            . # # #      #
            . # Y B+Safe G
            """);
        Assert.Equal(0, kills);
        // B+Safe passed with its layer, and removing its copy took nothing off the goal.
        Assert.Equal([3], GoalCounts);
        Assert.All(Board[0, 0].Teleports.Concat(Board[4, 0].Teleports), end => Assert.Empty(end.TeleportPointTransform.Children));
    }

    [Fact]
    public void APassingPieceIsCutOffAtBothEdges()
    {
        Play(Level("""
            Y # #
            # # Pillow<
            """).Teleport(0, 1, 2, 0));
        var entry = Assert.Single(Board[0, 1].Teleports);
        var piece = ObjectAt(0, 1);

        Strike(2, 0);
        WaitUntil(() => entry.TeleportableObjects.Count > 0);

        // The copy shows inside the entry cell and is cut off in the cell below it.
        var sinking = entry.TeleportableObjects[0].VisualComponent.Sprite;
        Assert.False(sinking.IsClippedAt(Board[0, 1].Transform.Position));
        Assert.True(sinking.IsClippedAt(Board[0, 0].Transform.Position));

        // The real piece shows in the exit cell and is cut off to its right, where it comes from;
        // once it has arrived, the cut must be lifted.
        var emerging = piece.VisualComponent.Sprite;
        Assert.False(emerging.IsClippedAt(Board[2, 0].Transform.Position));
        Assert.True(emerging.IsClippedAt(Board[3, 0].Transform.Position));

        Settle();
        Assert.False(emerging.IsClippedAt(Board[3, 0].Transform.Position));
        Assert.Equal(0, emerging.Transform.Angle, precision: 2);
    }
}
