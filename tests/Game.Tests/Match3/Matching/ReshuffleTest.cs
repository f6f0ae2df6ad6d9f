using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

/// <summary>Boards without a move.</summary>
public class ReshuffleTest : BoardTest
{
    const string Dead = """
        S S S S S
        Y G R B V
        R B V Y G
        V Y G+Chains R B
        G R B V Y
        B V Y G R
        """;

    [Fact]
    public void ADeadBoardGetsAMoveAndKeepsItsPiecesAndWhatIsChained()
    {
        for (var seed = 1; seed <= 4; seed++)
        {
            Open(new TextLevel(Dead), seed);
            var pieces = Pieces();
            var chained = Board[2, 2].Content;
            var places = Board.Cells().ToList().ConvertAll(cell => cell.Content);
            WaitUntil(() => Board.MatchManager.IsShufflingActive);
            Assert.False(IsInputOn);
            Assert.True(Board.SpawnManager.IsLockedSpawning());

            WaitUntil(() => !Board.MatchManager.IsShufflingActive);
            Assert.True(pieces.SetEquals(Pieces()));
            Assert.NotEqual(places, Board.Cells().ToList().ConvertAll(cell => cell.Content));
            Assert.Same(chained, Board[2, 2].Content);
            Assert.All(pieces, piece => Assert.Equal(BoardObject.DefaultPosition, piece.Transform.LocalPosition));

            WaitForFirstMove();
            Assert.False(Board.MatchManager.NeedShuffle);
            Assert.True(IsInputOn);
            Assert.Equal(20, Session.MovesLeft);
        }
    }

    [Fact]
    public void APieceLostOnTheWayIsReplacedAndTheReshuffleEndsOnce()
    {
        Open(new TextLevel(Dead));
        List<bool> notices = [];
        Board.MatchManager.ShufflingActive += notices.Add;
        WaitUntil(() => Board.MatchManager.IsShufflingActive);
        Board.ObjectsPool.Discard(Board[0, 0].Content!);
        WaitUntil(() => !Board.MatchManager.IsShufflingActive);

        Assert.Equal([true, false], notices);
        Assert.Equal(25, Pieces().Count);
        Assert.Empty(Errors);
    }

    /// <summary>The red piece below which a cell is emptied was the middle of the only move.</summary>
    [Fact]
    public void AFallAfterTheEndOfATurnThatTakesTheLastMoveCallsForAReshuffle()
    {
        Play("""
            R # # #
            B R R V
            G Y O Y
            """);
        Assert.Equal(0, Board.MatchManager.ReshuffleCount);

        Board.DamageManager.ForceBoardObjectKill(Board[2, 0].Content!);
        Board.ProcessTurn();
        Settle();

        Assert.Equal(1, Board.MatchManager.ReshuffleCount);
        Assert.False(Board.MatchManager.NeedShuffle);
    }

    /// <summary>The only match leaves no move, and slow waves of gravity hold up the reshuffle.</summary>
    [Fact]
    public void NoToolIsSpentWhileAReshuffleWaits()
    {
        Open(new TextLevel("""
            Y V O Y V #< S
            G B R G B #  O
            R R Y V O #  D
            """));
        Board.GravitationManager.delayBetweenCells = 3;
        WaitForFirstMove();
        Swipe(2, 0, Direction.Up);
        WaitUntil(() => Board.MatchManager.IsShuffleRequestedOrActive);
        Assert.False(Board.MatchManager.IsShufflingActive);

        DirectLevel.ArmTool(InLevelBoosterType.Trowel);
        TapCell(0, 0);
        Assert.Empty(Board.BoostersManager.UsedBoosters);

        Settle();
        TapCell(0, 0);
        Assert.Single(Board.BoostersManager.UsedBoosters);
    }

    [Fact]
    public void ABoardWithoutRoomForAMoveIsLostAtOnce()
    {
        Play("R G # B\nY B # V");

        Assert.Equal(GameFlowState.LevelFailed, Session.State);
        Assert.Equal(0, Board.MatchManager.ReshuffleCount);
    }

    static HashSet<BoardObject> Pieces() => [.. Board.Cells().ToList().Select(cell => cell.Content).OfType<BoardObject>()];
}
