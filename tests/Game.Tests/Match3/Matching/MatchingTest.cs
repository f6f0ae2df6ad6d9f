using Engine;
using Modules.Match3;
using MatchType = Modules.Match3.MatchType;

namespace Quenlith.Tests.Match3;

/// <summary>Swaps, the shapes that they match, cascades and the search for moves.</summary>
public class MatchingTest : BoardTest
{
    readonly List<MatchEventInfo> matches = [];

    [Fact]
    public void ASwapRaisesTheHighestShapeThatItCompletes()
    {
        // In each, the red piece at the given cell is swiped down.
        (string Picture, int X, int Y, MatchType Shape, int Members)[] cases =
        [
            ("# R # #\nR G R #", 1, 1, MatchType.HorizontalLine3, 3),
            ("R # # #\nG # # #\nR # # #\nR # # #", 0, 3, MatchType.VerticalLine3, 3),
            ("# R # #\nR G R R", 1, 1, MatchType.HorizontalLine4, 4),
            ("# # R # #\nR R G R R", 2, 1, MatchType.HorizontalLine5, 5),
            ("R # # #\nG R # #\nR R # #", 0, 2, MatchType.Square4, 4),
            ("# R # #\nR G R #\n# R # #\n# R # #", 1, 3, MatchType.TCross, 5),
            ("R # # #\nG R R #\nR # # #\nR # # #", 0, 3, MatchType.LCross, 5),
        ];
        foreach (var (picture, x, y, shape, members) in cases)
        {
            Start(new TextLevel(SpareMove.Above(picture)));
            Swap(x, y, Direction.Down);

            var match = Assert.Single(matches);
            Assert.Equal((shape, members, MatchInitiator.PlayerInput), (match.matchType, match.matchObjects.Length, match.matchInitiator));
            Assert.Same(Board[x, y - 1], match.inputCell);
        }
    }

    [Fact]
    public void AHintNudgesThePieceThatIsToMoveInItsDirection()
    {
        Play("# R # #\nR G R #");
        var graphics = Board[1, 1].Content!.VisualComponent.VisualRoot;

        Board.MatchManager.HighlightPossibleMatch(null, null);
        Pass(0.15f);
        Assert.Equal(0, graphics.LocalPosition.X);
        Assert.True(graphics.LocalPosition.Y < -2, $"{graphics.LocalPosition}");

        Board.HintManager.HideHint(isImmediately: true);
        Assert.Equal(0, graphics.LocalPosition.Y);
    }

    [Fact]
    public void AToolHidesTheHintOrPutsItOff()
    {
        foreach (var idleSeconds in (float[])[4.8f, 5.2f])
        {
            Play("# R # B\nR G R #");
            var graphics = Board[1, 1].Content!.VisualComponent.VisualRoot;
            Board.HintManager.HideHint(isImmediately: true);

            Pass(idleSeconds);
            Assert.Equal(idleSeconds > Board.HintManager.TickTime, graphics.LocalPosition.Y < 0);
            Session.InLevelBoosterChanged(InLevelBoosterType.Trowel);
            TapCell(3, 1);
            Pass(0.4f);
            Assert.Equal(0, graphics.LocalPosition.Y);
        }
    }

    [Fact]
    public void ASwapThatMatchesAtBothCellsRaisesTwoMatchesAndCostsOneMove()
    {
        Start(new TextLevel(SpareMove.Above("G R G #\nR G R #")));
        Swap(1, 1, Direction.Down);

        Assert.Equal(
            [(-1, MatchInitiator.PlayerInput, 1), (-2, MatchInitiator.Automatic, 0)],
            matches.Select(match => (match.id, match.matchInitiator, match.inputCell!.Y)));
        Assert.Equal(19, Session.MovesLeft);
    }

    [Fact]
    public void SwapsThatMakeNoMatchLeaveTheBoardAsItWas()
    {
        (TextLevel Level, Direction Side, int Failures)[] cases =
        [
            (new TextLevel(SpareMove.Above("B R B #\nR G Y #")), Direction.Down, 1),
            (new TextLevel(SpareMove.Above("B R . #\nR G Y #")), Direction.Right, 1),
            (new TextLevel(SpareMove.Above("B R B #\nR G R #")).Wall(1, 1, Direction.Down), Direction.Down, 0),
            (new TextLevel(SpareMove.Above("B R B #\nR G+Chains R #")), Direction.Down, 0),
            (new TextLevel(SpareMove.Above("B R B #\nR # R #")), Direction.Down, 0),
        ];
        foreach (var (level, side, expectedFailures) in cases)
        {
            Start(level);
            var before = Picture();
            var failures = 0;
            Board.MatchManager.MatchFailed += () => failures++;
            Swap(1, 1, side);

            AssertBoard(before);
            Assert.Equal(expectedFailures, failures);
            Assert.Equal(20, Session.MovesLeft);
        }
    }

    [Fact]
    public void ASwapIntoAnEmptyCellCanMatch()
    {
        Start(new TextLevel(SpareMove.Above("R R . R")));
        Swap(3, 0, Direction.Left);

        AssertBoard(SpareMove.Above(". . . ."));
    }

    [Fact]
    public void WhatFallsIntoALineMatchesForFree()
    {
        Start(new TextLevel(SpareMove.Above("""
            B # # #
            R # # #
            G R # #
            R B B #
            """)));
        Swap(1, 1, Direction.Left);

        Assert.Equal(
            [(MatchType.VerticalLine3, MatchInitiator.PlayerInput), (MatchType.HorizontalLine3, MatchInitiator.Automatic)],
            matches.Select(match => (match.matchType, match.matchInitiator)));
        Assert.Null(matches[1].inputCell);
        Assert.Equal(19, Session.MovesLeft);
    }

    [Fact]
    public void TheMoveSearchFindsExactlyTheSwapsThatMatch()
    {
        var picture = string.Join('\n', Enumerable.Repeat("? ? ? ? ? ? ?", 7));
        for (var seed = 1; seed <= 8; seed++)
        {
            Play(new TextLevel(picture).Spawning("YGRB"), seed);
            Board.MatchManager.CheckPossiblePatterns();
            var found = Board.MatchManager.PossibleMatchInfos.Select(move => (move.matchPartObject!.Cell!, move.replacingObject!.Cell!)).ToHashSet();

            var swaps =
                from cell in Board.Cells().ToList()
                from side in new[] { Direction.Left, Direction.Up, Direction.Right, Direction.Down }
                let target = Board.GetCellNeighbor(cell, side)
                where target is not null && WouldMatch(cell, target)
                select (cell, target);
            Assert.NotEmpty(found);
            Assert.True(found.SetEquals(swaps), $"Seed {seed}:\n{Picture()}");
        }
    }

    [Fact]
    public void AMoveAcrossAWallOrATeleportIsNoMove()
    {
        const string OneMove = "# R # #\nR G R #\n# # # #\n# # # B";
        TextLevel[] levels =
        [
            new TextLevel(SpareMove.Above(OneMove)).Wall(1, 3, Direction.Down),
            new TextLevel(SpareMove.Above(OneMove)).Teleport(1, 3, 3, 0),
        ];
        foreach (var level in levels)
        {
            Play(level);
            Board.MatchManager.CheckPossiblePatterns();
            Assert.Equal(ObjectColor.Orange, Assert.Single(Board.MatchManager.PossibleMatchInfos).matchPartObject!.Color);
        }
    }

    [Fact]
    public void TheHintPrefersAPairOfBoostersAndThenAMoveThatMakesOne()
    {
        const string MakesRocket = "# R # #\nR G R R\n# # # #\n";
        (string BottomRow, ObjectColor Hinted, int Count)[] cases =
        [
            ("# # # #", ObjectColor.Red, 4),
            ("Bomb/B VerticalCracker/B # #", ObjectColor.Blue, 2),
        ];
        foreach (var (bottomRow, color, count) in cases)
        {
            Play(SpareMove.Above(MakesRocket + bottomRow));
            var pieces = Board.Cells().ToList().Select(cell => cell.Content).OfType<BoardObject>().ToList();
            WaitUntil(() => pieces.Exists(IsGlowing));

            Assert.Equal(Enumerable.Repeat(color, count), pieces.Where(IsGlowing).Select(piece => piece.Color));
        }

        static bool IsGlowing(BoardObject piece) => piece.VisualComponent.AdditiveValue > 1;
    }

    /// <summary>Whether the cell's piece, moved to the target, would lie in a line of three or a square. Knows nothing of patterns.</summary>
    static bool WouldMatch(Cell cell, Cell target)
    {
        int[] signs = [-1, 1];
        return Run(1, 0) + Run(-1, 0) >= 2 || Run(0, 1) + Run(0, -1) >= 2
            || signs.Any(x => signs.Any(y => IsAlike(x, 0) && IsAlike(0, y) && IsAlike(x, y)));

        int Run(int x, int y) => !IsAlike(x, y) ? 0 : IsAlike(2 * x, 2 * y) ? 2 : 1;

        bool IsAlike(int x, int y) =>
            new Vector2Int(target.X + x, target.Y + y) is var at && Board.IsCorrectCellId(at.x, at.y)
            && Board[at] != cell && Board[at].Content!.Color == cell.Content!.Color;
    }

    void Start(TextLevel level)
    {
        Play(level);
        matches.Clear();
        Board.MatchManager.Matched += matches.Add;
    }
}
