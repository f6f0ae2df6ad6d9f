using System.Numerics;
using Engine.Touch;
using Modules.Match3;

namespace Quenlith.Tests.Match3;

public sealed class TurnTest : BoardTest
{
    /// <summary>Red matches by (2, 0) up, blue by (6, 0) up, yellow by (8, 0) up. Nothing spawns and nothing cascades.</summary>
    const string Moves = """
        O D V # O D V # O D V
        V O R # V O B # Y O D
        R R G # B B G # G Y Y
        """;

    /// <summary>Red matches by (2, 0) up, and then no move is left until the pieces are reshuffled.</summary>
    const string OneMove = """
        Y V O Y V
        G B R G B
        R R Y V O
        """;

    [Fact]
    public void AnOrdinaryTurnTellsItsEventsInOrder()
    {
        WaitUntil(() => GameManager.InstanceIfExist is { HasStarted: true });
        var events = RecordingHost.Install().Calls;
        Play(Moves);
        events.Clear();
        Board.BeforeTryMatch += () => events.Add("BeforeTryMatch");
        Board.PreMatched += () => events.Add("PreMatched");
        Board.FallManager.FallStarted += () => events.Add("FallStarted");
        Board.TurnEnded += isFake => events.Add($"TurnEnded({isFake})");
        Session.MovesLeftChanged += (moves, isIncreased) =>
            events.Add($"MovesLeftChanged({moves}, {isIncreased}), red is {Board[0, 0].Content?.DestroyingType}");
        TargetManager.ProcessTargets += state => events.Add($"ProcessTargets({state})");

        Swap(2, 0, Direction.Up);

        Assert.Equal(
        [
            "BeforeTryMatch", "PreMatched", "FallStarted",
            "ProcessMatch", "MovesLeftChanged(19, False), red is StepDestroying", "TurnStartProcessing",
            "FallEndProcessing",
            "ProcessTargets(Final)", "InputDisable", "TurnEndProcessing", "TurnEnded(False)", "TurnEndProcessing",
            "FallStarted", "InputEnable", "FallEndProcessing",
        ], events);
        AssertBoard("""
            . . . # O D V # O D V
            O D V # V O B # Y O D
            V O G # B B G # G Y Y
            """);
        Assert.True(IsInputOn);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ASwipeNeedsItsDistanceAndSidewaysGoesFirst()
    {
        Play(Moves);
        var tries = 0;
        Board.BeforeTryMatch += () => tries++;

        Drag(2, 0, new Vector2(0, 65));
        Drag(3, 0, new Vector2(-128, 0));
        Assert.Equal(0, tries);

        Drag(2, 0, new Vector2(-80, 80));
        Settle();
        Assert.Equal((1, 20), (tries, Session.MovesLeft));
        AssertBoard(Moves);

        Drag(2, 0, new Vector2(-60, 80));
        Settle();
        Assert.Equal((2, 19), (tries, Session.MovesLeft));
    }

    [Fact]
    public void ASwipeMovesThePressedPieceEvenIfTheCameraShakes()
    {
        Play(Moves);
        var nearItsRightEdge = Vector2.Lerp(ScreenPointOf(2, 0), ScreenPointOf(3, 0), 0.45f);

        Input.Press(nearItsRightEdge);
        Step();
        Match3Camera.EngineCamera.Transform.Position += new Vector3(15, 0, 0);
        Input.MoveTo(nearItsRightEdge + new Vector2(0, Cell.Size));
        Step();
        Input.Lift();
        Settle();

        Assert.Equal(19, Session.MovesLeft);
    }

    [Fact]
    public void TwoTapsSwapNeighboursOnly()
    {
        Play(Moves);
        var selections = new List<bool>();
        Board.OnCellTapped += (_, isSelected) => selections.Add(isSelected);

        foreach (var (x, y) in new[] { (2, 0), (2, 0), (2, 0), (1, 1), (3, 0), (2, 1) })
            TapCell(x, y);
        Assert.Equal([true, false, true, true, false, true], selections);
        Assert.True(Board.IsAtRest);

        TapCell(2, 0);
        Settle();
        Assert.Equal(19, Session.MovesLeft);
    }

    [Fact]
    public void ASwapWhilePiecesFallJoinsTheTurn()
    {
        Play(Moves);
        var events = new List<string>();
        Board.TurnInterrupted += () => events.Add("interrupted");
        Board.TurnEnded += _ => events.Add("ended");

        Swipe(2, 0, Direction.Up);
        WaitUntil(() => Board.Cells().Any(cell => cell.Content is { FallModule.IsFalling: true }));
        Swap(6, 0, Direction.Up);

        Assert.Equal(["interrupted", "ended"], events);
        Assert.Equal((18, 2), (Session.MovesLeft, Session.MovesMake));
    }

    [Fact]
    public void AFingerThatIsDownWhenATurnEndsCanStillSwipe()
    {
        Play(Moves);
        var isEnded = false;
        Board.TurnEnded += _ => isEnded = true;
        Swipe(2, 0, Direction.Up);
        WaitUntil(() => Session.MovesLeft == 19);

        var start = ScreenPointOf(6, 0);
        Input.Press(start);
        WaitUntil(() => isEnded);
        Input.MoveTo(start + new Vector2(0, Cell.Size));
        Step();
        Input.Lift();
        Settle();

        Assert.Equal(18, Session.MovesLeft);
    }

    [Theory]
    [InlineData(2, 3, GameFlowState.LevelCompleted)]
    [InlineData(1, 3, GameFlowState.LevelCompleted)]
    [InlineData(2, 4, GameFlowState.InProcess)]
    [InlineData(1, 4, GameFlowState.LevelFailed)]
    public void TheLevelIsJudgedOnlyWhenTheTurnHasSettled(ushort moves, ushort reds, GameFlowState expected)
    {
        Play(new TextLevel(Moves).Moves(moves).Goal(ObjectColor.Red, reds));
        var arrived = 0;
        var ends = new List<GameFlowState>();
        Session.TargetsUpdated += _ => arrived++;
        Board.TurnEnded += _ => ends.Add(Session.State);

        Swipe(2, 0, Direction.Up);
        WaitUntil(() => Board.TargetManager.IsAnyTargetProcessing);
        Assert.Equal((reds - 3, 0, GameFlowState.InProcess), (GoalCounts[0], arrived, Session.State));
        Assert.Equal(expected == GameFlowState.InProcess, IsInputOn);

        WaitUntil(() => ends.Count > 0);
        Assert.Equal((3, expected), (arrived, ends[0]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MovesBoughtOnABoardWithoutAMoveBringAReshuffle(bool isBoardSettling)
    {
        Play(new TextLevel(OneMove).Moves(1));
        Swipe(2, 0, Direction.Up);
        WaitUntil(() => Session.State != GameFlowState.InProcess);
        Assert.True(Board.MatchManager.NeedShuffle, Picture());

        if (isBoardSettling)
            Board.ProcessTurn();
        Session.AddExtraMoves(5);
        Settle();

        Assert.Equal((GameFlowState.InProcess, 5, 1), (Session.State, Session.MovesPurchased, Board.MatchManager.ReshuffleCount));
        Assert.False(Board.MatchManager.NeedShuffle);
    }

    /// <summary>The red match leaves no room for another: more moves would be lost at the next rest, but never within the purchase.</summary>
    [Fact]
    public void ABoardBeyondRepairSaysThatMoreMovesAreOfNoUse()
    {
        Play(new TextLevel("R R B R").Moves(1));
        Assert.True(Session.CanUseMoreMoves);
        Swipe(3, 0, Direction.Left);
        WaitUntil(() => Session.State != GameFlowState.InProcess);
        Assert.False(Session.CanUseMoreMoves, Picture());

        Session.AddExtraMoves(5);
        Assert.Equal(GameFlowState.InProcess, Session.State);
        WaitUntil(() => Session.State == GameFlowState.LevelFailed);
    }
}
