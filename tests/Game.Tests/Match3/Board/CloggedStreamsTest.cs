using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

/// <summary>Streams that once stalled or never came to rest.</summary>
public sealed class CloggedStreamsTest : BoardTest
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
