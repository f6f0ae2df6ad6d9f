using System.Numerics;
using Engine;
using Modules.Match3;
using Modules.Match3.Data;
using Modules.Match3.Notation;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public sealed class LevelPartsTest : BoardTest
{
    static Vector2 Camera => Match3Camera.EngineCamera.Transform.Position.AsVector2();

    [Fact]
    public void TheCameraPansToTheFirstPartAndFollowsWhenItIsCleared()
    {
        Open(new TextLevel("""
            O  D  V+Ice  Y+Grass+Ice3   #  O D V
            V  O  R      G+Web          #  V O R
            R  R  G      Y+TarvoCrate3  #  R R G
            """).Part(0, 0, 3, 2).Part(5, 0, 7, 2).Goal(ObjectColor.Red, 6));
        var lastPartsPlace = ScreenPointOf(6, 1);
        Assert.False(IsInputOn);

        WaitForFirstMove();
        Assert.Equal(0, Board.CurrentLevelPartIndex);
        Assert.Equal(lastPartsPlace.X, (ScreenPointOf(1, 1).X + ScreenPointOf(2, 1).X) / 2, 0.5f);

        Swipe(2, 0, Direction.Up);
        WaitUntil(() => Board.CurrentLevelPartIndex == 1);
        var framesWithInput = 0;
        WaitUntil(() =>
        {
            framesWithInput += IsInputOn && Vector2.Distance(ScreenPointOf(6, 1), lastPartsPlace) > 0.5f ? 1 : 0;
            return Board.IsAtRest;
        });

        Assert.Equal(0, framesWithInput);
        Assert.Equal(0, Vector2.Distance(ScreenPointOf(6, 1), lastPartsPlace), 0.5f);
        Assert.Equal(["Y+Ice2"], Board.Cells().ToList().Select(BoardText.Describe).Where(cell => cell.Contains('+')));

        Swipe(7, 0, Direction.Up);
        WaitUntil(() => Session.State == GameFlowState.LevelCompleted);
        Assert.Empty(Errors);
    }

    /// <summary>The last part has no move, so it must be reshuffled as soon as it has taken over.</summary>
    [Theory]
    [InlineData(4, new[] { 4, 6 })]
    [InlineData(2, new[] { 2, 4, 6 })]
    [InlineData(0, new[] { 1, 2, 3, 4, 5, 6 })]
    public void AScrollingLevelStepsToItsNextPartAndChecksIt(int step, int[] expectedColumns)
    {
        Play(new TextLevel("""
            O D V B G Y  O V B D
            V O R Y O D  Y G O V
            R R G D V B  V B Y G
            """).Part(0, 0, 3, 2).Part(6, 0, 9, 2).Scrolling(step).Goal(ObjectColor.Red, 4));
        var place = ScreenPointOf(0, 0);
        var steps = new List<(bool, int)>();
        Board.LevelScrollStarted += isMoving => steps.Add((isMoving, Board.PartStartCellCoordinates.x));

        Swap(2, 0, Direction.Up);

        // The arrival at each step is told before the next one sets out.
        Assert.Equal(expectedColumns.SelectMany(column => new[] { (true, column), (false, column) }), steps);
        Assert.Equal((1, 1), (Board.CurrentLevelPartIndex, Board.MatchManager.ReshuffleCount));
        Assert.Equal(0, Vector2.Distance(place, ScreenPointOf(6, 0)), 0.5f);
        Assert.True(IsInputOn);
        Assert.False(Board.AreLevelTurnActionsBeingProcessed);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ScrollingByStripsStopsAtTheNextGoalAndPlayGoesOnThere()
    {
        Play(new TextLevel("""
            O D V B G Y  O V B Y
            V O R Y O D  R G Y V
            R R G D R R  V Y G Y
            """).Part(0, 0, 3, 2).Part(6, 0, 9, 2).Scrolling(2, byStrip: true).Goal(ObjectColor.Red, 7));
        var start = Camera;

        Swap(2, 0, Direction.Up);
        Assert.Equal((0, 4), (Board.CurrentLevelPartIndex, Board.PartStartCellCoordinates.x));
        Assert.Equal(4 * Cell.Size * Board.Transform.LocalScale.X, Camera.X - start.X, 0.5f);

        Swap(6, 0, Direction.Up);
        Assert.Equal((1, 1), (Board.CurrentLevelPartIndex, GoalCounts[0]));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AFirstPartWithoutGoalsIsLeftAtOnce()
    {
        Play(new TextLevel("""
            O D V B  #  O D V G
            V O R Y  #  V O R Y
            R R G D  #  R R G Y+Grass
            """).Part(0, 0, 3, 2).Part(5, 0, 8, 2).Goal(ProtectionType.Grass, 1));

        WaitUntil(() => Board.CurrentLevelPartIndex == 1 && IsInputOn);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// The exit lies below the first view, in which the artifact cannot fall any further. It does not climb to a second one above it.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void AScrollingViewFollowsAnArtifactToItsExit(int secondExitRow)
    {
        Play(new TextLevel("""
            O D V        B
            V O Artifact Y
            R R G        R
            B Y D        V
            O D O        O
            Y G R        G
            """).Exit(2, 0).Exit(0, secondExitRow).Part(0, 3, 3, 5).Part(0, 0, 3, 2).Scrolling(1)
            .Goal(new ArtifactTargetData(ObjectType.Artifact, count: 1, maxOnBoard: 1, delayToSpawn: 0, overdraftAllowed: false)));

        WaitUntil(() => Board.PartStartCellCoordinates.y < 3 && IsInputOn);
        Assert.Equal([1], GoalCounts);
        Assert.Empty(Errors);
    }

    /// <summary>The artifact cannot get up to the exit on the right.</summary>
    [Fact]
    public void AScrollingViewWaitsAtTheLastExitForItsArtifact()
    {
        Play(new TextLevel("""
            O D V B        B O D
            V O R Artifact Y G V
            R R G D        R R G
            """).Exit(0, 0).Exit(6, 2).Part(0, 0, 3, 2).Part(3, 0, 6, 2).Scrolling(2, byStrip: true)
            .Goal(new ArtifactTargetData(ObjectType.Artifact, count: 1, maxOnBoard: 1, delayToSpawn: 0, overdraftAllowed: false)));

        Swap(2, 0, Direction.Up);

        Assert.Equal((0, 0), (Board.CurrentLevelPartIndex, Board.PartStartCellCoordinates.x));
        Assert.Empty(Errors);
    }

    /// <summary>The hamster stands in the strip that would leave the view, the cookie does not.</summary>
    [Fact]
    public void AScrollingViewWaitsForACookieThatWouldLoseItsHamster()
    {
        Play(new TextLevel("""
            O Hamster V Cookie Y G V
            V O       R B      D O B
            R R       G D      R R G
            """).Part(0, 0, 3, 2).Part(3, 0, 6, 2).Scrolling(2, byStrip: true).Goal(new HeartsTargetData([new HeartsInfo([new(3, 2), new(1, 2)])], 1)));

        Assert.Equal((0, 0), (Board.CurrentLevelPartIndex, Board.PartStartCellCoordinates.x));
        Assert.Empty(Errors);
    }

    /// <summary>The grass lies under the hamster, which leaves only when the cookie comes.</summary>
    [Fact]
    public void AScrollingViewGoesOnToTheCookieOfAHamsterThatCoversAGoal()
    {
        Play(new TextLevel("""
            O D V Hamster+Grass Y Cookie V
            V O R B             D O      B
            R R G D             B R      G
            """).Part(0, 0, 3, 2).Part(3, 0, 6, 2).Scrolling(1).Goal(ProtectionType.Grass, 1)
            .Goal(new HeartsTargetData([new HeartsInfo([new(5, 2), new(3, 2)])], 1)));

        WaitUntil(() => Board.PartStartCellCoordinates.x == 2 && IsInputOn);
        Assert.Empty(Errors);
    }

    /// <summary>The rocket lies across the edge of the first view, and can only fill when all of it has come in.</summary>
    [Fact]
    public void AScrollingViewGoesOnToAToyRocketThatCoversAGoal()
    {
        Play(new TextLevel("""
            O D V B               Y G V
            V O R ToyRocket+Grass . O B
            R R G D               B R G
            """).Part(0, 0, 3, 2).Part(3, 0, 6, 2).Scrolling(1).Goal(ProtectionType.Grass, 1).With(level =>
                level.Board!.CellAt(3, 1).Content!.externalData = new ToyRocketData(ObjectColor.Red, random: false, 9, 1, Direction.Left)));

        WaitUntil(() => Board.PartStartCellCoordinates.x == 1 && IsInputOn);
        Assert.Empty(Errors);
    }

    /// <summary>Nothing but the toy moves when its tile has been struck; another toy lies in the next part.</summary>
    [Fact]
    public void AFoundToyLetsTheViewGoOnWithoutAMove()
    {
        var size = new Vector2Int(1, 1);
        Play(new TextLevel("""
            V       O  D  O  #  O D V
            D       B  O  Y  #  V O R
            R+Tile  R  G  D  #  R R G+Tile
            """)
            .Part(0, 0, 3, 2).Part(5, 0, 7, 2)
            .Goal(new UnderTileTargetData(2, [new() { objectSize = size }, new() { objectSize = size, leftBorder = 7, rightBorder = 7 }])));

        DirectLevel.ArmTool(InLevelBoosterType.Trowel);
        TapCell(0, 0);
        Settle();

        Assert.Equal((1, 1), (GoalCounts[0], Board.CurrentLevelPartIndex));
    }

    /// <summary>Fingers don't wait for the goals to be shown, which takes a frame or two after the camera has come back.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 0)]
    [InlineData(2, 1)]
    public void ASwipeAsTheCameraComesBackDoesNotHoldUpTheLevel(int x, int y)
    {
        Open(new TextLevel("""
            O D V B  #  O D V
            V O R Y  #  V O R
            R R G D  #  R R G
            """).Part(0, 0, 3, 2).Part(5, 0, 7, 2));
        WaitUntil(() => Board.CurrentLevelPartIndex == 0 && IsInputOn);

        Swipe(x, y, Direction.Up);

        WaitForFirstMove();
        Assert.True(IsInputOn);
    }
}
