/*
 * Tests for mail boxes, gifts and polaroids, which release something when they are hit. Each test
 * lays a small level with Play, hits or swipes cells with the inherited helpers, and compares what
 * is on the board and how much of each goal is left. What is released arrives over time, so a test
 * settles the board, waits for a condition or steps for a set time before it asserts. The Count
 * helpers read the current Board and so need Play to have run.
 */
using Engine;
using Modules.Match3;

namespace Quenlith.Tests.Match3;

public class GeneratorsTest : DamageTest
{
    /// <summary>
    /// Empty cells are dropped by the null pattern first, so a predicate may use its object without
    /// a check.
    /// </summary>
    static int Count(Func<BoardObject, bool> predicate) => Board.Cells().ToList().Count(cell => cell.Content is { } content && predicate(content));

    static int Count(ObjectType type) => Count(content => content.ObjectType == type);

    [Fact]
    public void MailBoxesSendNoMoreLettersThanTheGoalStillNeedsAndThenLeave()
    {
        // The last text row is y = 0, so both boxes stand at y = 0. Two letters lie there already
        // and the goal is 5, so the boxes must stop once five are in play.
        Play(Level("""
            R       G      B      Y
            MailBox Mail/R Mail/B MailBox
            """).Goal(ObjectType.Mail, 5));

        // There is no settling between the strikes, so both boxes draw on the same remaining goal
        // at once.
        Strike(0, 0);
        StrikeAndSettle(3, 0);

        Assert.Equal(5, Count(ObjectType.Mail));
        Assert.Equal(0, Count(ObjectType.MailBox));
        // What is left must be ordinary pieces: coloured, breakable and movable.
        Assert.Equal(0, Count(content => content.Color == ObjectColor.None || content.IsIndestructible || !content.MoveModule.Enabled));
    }

    [Fact]
    public void AMailBoxWithoutRoomStaysOpenUntilTheEndOfATurnFindsSome()
    {
        // Ice covers each plain piece and the rest are letters, so the struck box finds nothing to
        // turn into mail.
        Play(new TextLevel("MailBox # R+Ice G+Ice B+Ice # Mail/O Mail/O Mail/D Mail/O").Goal(ObjectType.Mail, 20));

        Strike(0, 0);
        // Nothing should happen here, so there is no condition to wait for, only time to let pass.
        Wait(seconds: 2);
        Assert.Equal("MailBox", Describe(0, 0));

        Enumerable.Range(2, 3).ToList().ForEach(x => Strike(x, 0));
        // The swipe makes O O O at x = 6 to 8 and so ends a turn, after the strikes have bared x =
        // 2 to 4.
        Swipe(9, 0, Direction.Left);
        WaitUntil(() => Describe(2, 0) == "Mail/R");

        // The letters keep the colours of the pieces they replace, and the box is back at two
        // health.
        AssertBoard("MailBox2 # Mail/R Mail/G Mail/B # . . . Mail/D");
    }

    [Fact]
    public void AGiftLaunchesAtItsSkeletonEventAndItsBoostersComeAfterTheTrails()
    {
        Play(Level("Gift R G B Y V"));
        var launched = false;
        // Events with other names may follow, so the flag is only ever raised.
        ObjectAt(0, 0).VisualComponent.SpecialEventTriggered += name => launched |= name == GiftBooster.SpecialStartEffect;

        Strike(0, 0);
        Assert.False(Board.Cells().Any(cell => cell.IsBonusLocked()));

        WaitUntil(() => launched);
        // The four locked cells are held for the four boosters, which are not there yet.
        Assert.Equal(4, Board.Cells().ToList().Count(cell => cell.IsBonusLocked()));
        Assert.Equal(0, Count(content => content.IsBooster));

        WaitUntil(() => Count(content => content.IsBooster) == 4);
        Assert.All([ObjectType.Bomb, ObjectType.RocketBooster, ObjectType.HorizontalCracker, ObjectType.VerticalCracker],
            type => Assert.Equal(1, Count(type)));
        Assert.Equal(0, Count(ObjectType.Gift));
    }

    [Fact]
    public void WhatAGiftHasNoRoomForFliesOffAsHomingRockets()
    {
        Play(new TextLevel("Gift # Gnome Gnome Gnome # Mail/O Mail/O Mail/D Mail/O").Goal(ObjectType.Gnome, 9));

        StrikeAndSettle(0, 0);

        Assert.True(ObjectAt(0, 0).IsBooster);
        // One of the four boosters takes the gift's own cell; the other three hit a Gnome each, 9
        // - 3 = 6.
        Assert.Equal([6], GoalCounts);
    }

    [Fact]
    public void PolaroidsGiveOnePhotoAHitUnlessCoveredAndLeaveWithTheLast()
    {
        // The red goal stays at 9, so the level still has an unmet goal after the last photo.
        Play(Level("""
            Polaroid Polaroid+TarvoCrate2
            .        .
            """).Goal(ObjectType.PolaroidPhoto, 2).Goal(ObjectColor.Red, 9));

        // This hit only wears the crate, so just the next one counts: 2 becomes 1.
        Strike(1, 1);
        StrikeAndSettle(0, 1);
        Assert.Equal([1, 9], GoalCounts);
        Assert.Equal("Polaroid", Describe(0, 1));

        Strike(0, 1);
        // Both polaroids leave with the last photo, also the covered one that gave none.
        WaitUntil(() => Count(ObjectType.Polaroid) == 0);
        Settle();
        Assert.Equal([0, 9], GoalCounts);
        Assert.Empty(Scenes.FindAll<Quenlith.Match3.PolaroidPhotoObject>());
    }

    [Fact]
    public void APhotoOfTheLastMoveWinsTheLevel()
    {
        Play(new TextLevel("Polaroid R R G R").Moves(1).Goal(ObjectType.PolaroidPhoto, 1));
        // The empty array means that no turn has ended yet; the counts are taken inside the event,
        // so a photo still on its way would show as 1.
        int[] countsAtTurnEnd = [];
        Board.TurnEnded += _ => countsAtTurnEnd = GoalCounts;

        Swipe(4, 0, Direction.Left);
        WaitUntil(() => countsAtTurnEnd.Length > 0);

        Assert.Equal([0], countsAtTurnEnd);
    }

    static void Wait(float seconds)
    {
        // Time is counted in game steps, so the wait ends with the first step that reaches the
        // given seconds.
        for (var waited = 0f; waited < seconds; waited += GameLoop.StepSeconds)
            Step();
    }
}
