using Modules.Match3;

namespace Quenlith.Tests.Match3;

/// <summary>Falls that would keep a turn from ever ending.</summary>
public sealed class EndlessFallsTest : DamageTest
{
    [Fact]
    public void APieceDoesNotSlideToAndFroWhereTwoStreamsMeet()
    {
        Play(Level("R .\nG .<"));
        AssertCells(". .\nG R");
    }

    [Fact]
    public void APieceThatAWebCatchesInMidFallLands()
    {
        Play(Level("R\nG\nB"));
        var piece = ObjectAt(0, 2);
        Strike(0, 0);
        WaitUntil(() => piece.FallModule.IsActive);

        Board.ProtectionManager.CreateProtectionOn(piece, ProtectionType.Web, ObjectColor.None);
        Settle();

        AssertCells(".\nR+Web\nG");
    }
}
