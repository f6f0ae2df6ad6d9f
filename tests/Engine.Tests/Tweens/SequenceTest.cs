/*
 * Checks how a Sequence runs its steps: order of calls, starting values, loops, easing, rewinding,
 * and what happens when a call fails, a target dies or the sequence is ended from within. Most
 * steps move one ship, so its position shows which step is in force. Note gives a callback that
 * writes a text, and Notes returns and empties what was written. Sixty frames make a second, and
 * Time.Scale is raised to squeeze whole turns into one frame.
 */
using System.Numerics;
using Engine.Animation;
using Engine.Tweens;

namespace Engine.Tests.Tweens;

public class SequenceTest : WitnessTest
{
    readonly Transform ship = new SceneObject("ship").Transform;

    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    public void EveryCallComesOnceAndInOrderAtAnySpeed(float scale)
    {
        Time.Scale = scale;
        // A turn takes 0.3 + 2 * 0.2 = 0.7 seconds. At scale 100 a frame covers about 1.67, so
        // both turns fall into the first frame. The joined move ends at 0.1, hence b before c, and
        // the null step is passed over.
        new Sequence()
            .Call(Note("a"))
            .Append(ship.MoveXTo(10, 0.3f).WhenDone(Note("c")))
            .Join(ship.MoveYTo(10, 0.1f).WhenDone(Note("b")))
            .Append(null)
            .Call(() => notes.Add($"d{ship.Position.X:0}"))
            .Append(new Sequence().Wait(0.1f).Call(Note("e")).Append(ship.MoveXTo(0, 0.1f)).Looped(2))
            .Call(() => notes.Add($"f{ship.Position.X:0}"))
            .Looped(2)
            .WhenDone(Note("end"));
        Step(120);

        Assert.Equal("a b c d10 e e f0 a b c d10 e e f0 end", Notes());
    }

    [Fact]
    public void AStepStartsFromWhereTheOneBeforeHasLeftItsTarget()
    {
        new Sequence()
            .Append(ship.MoveXTo(10, 1))
            .Append(ship.MoveXTo(5, 1).Relative())
            .Looped(3, LoopKind.Incremental);
        Time.Scale = 100;
        Step();
        // The frame covers 1.67 seconds: the first move is finished, and the second has done two
        // thirds of its 5, counted from 10 and not from where the ship stood at the start.
        Assert.Equal(10 + 5 * 2 / 3f, ship.Position.X, 3);
        Step(3);
        // Each turn adds 15 to where the last one ended, and three make 45.
        Assert.Equal(45, ship.Position.X, 3);
    }

    [Fact]
    public void CallsMayEndOrCompleteTheirOwnSequence()
    {
        Sequence killed = null!, completed = null!;
        // The call sits in the nested sequence but kills the outer one, so neither the rest of the
        // nested steps nor the outer ones may follow.
        killed = new Sequence().Append(new Sequence().Call(() => killed.Kill()).Call(Note("never"))).Call(Note("never"));
        completed = new Sequence()
            .Call(Note("a"))
            .Append(new Sequence().Call(() => completed.Kill(complete: true)).Call(Note("b")))
            .Append(ship.MoveXTo(10, 1))
            .Call(() => notes.Add($"c{ship.Position.X}"))
            .WhenDone(Note("end"));
        Step(2);

        Assert.Equal("a b c10 end", Notes());
        Assert.False(killed.IsActive || completed.IsActive);
    }

    [Fact]
    public void CallsComeThoughATargetHasDied()
    {
        // The move loses its target but keeps its place in time, so the call behind it comes after
        // half a second, between frames 29 and 31. The move's own end isn't told.
        new Sequence()
            .Call(() => ship.Owner.Destroy())
            .Append(ship.MoveXTo(10, 0.5f).WhenDone(Note("never")))
            .Call(Note("credited"));
        // Here the dead object is the target of the whole sequence, which ends it without its
        // call.
        new Sequence().Wait(0.1f).Call(Note("never")).WithTarget(ship);

        Step(29);
        Assert.Equal("", Notes());
        Step(2);
        Assert.Equal("credited", Notes());
    }

    [Fact]
    public void AFailingCallStopsNothingElse()
    {
        // Both calls are due in the same frame, so the exception must not leave the first one.
        new Sequence().Call(() => throw new InvalidOperationException("no")).Call(Note("a"));
        Step();
        Assert.Equal("a", Notes());
    }

    [Fact]
    public void AnEaseThatSwingsOverTheStepsCallsThemOnce()
    {
        // The progress shoots over the end at 0.3, falls below the start at 0.6 and stops at half.
        // All steps are thus passed on the way up, undone and entered again, yet each call may
        // come only once.
        var ends = AnimationCurve.Smooth((0, 0), (0.3f, 1.2f), (0.6f, -0.2f), (1, 0.5f));
        new Sequence()
            .Append(ship.MoveXTo(10, 0.5f).WhenDone(Note("a")))
            .Call(Note("b"))
            .Append(ship.MoveXTo(20, 0.5f))
            .Call(Note("c"))
            .Ease(ends);

        Step(36);
        Assert.Equal(0, ship.Position.X, 1);
        Step(30);
        Assert.Equal("a b c", Notes());
        // The curve ends at 0.5, but a finished sequence leaves its steps at their ends.
        Assert.Equal(20, ship.Position.X);
    }

    [Fact]
    public void AnEndlessOneIsCompletedToTheEndOfItsLoopAndCountsOnceInsideAnother()
    {
        var endless = new Sequence().Append(ship.MoveXTo(10, 1)).Call(Note("turn")).Looped();
        Step(90);
        Assert.Equal("turn", Notes());
        endless.Complete();
        // The notes were emptied above, so this is the call of the second turn, which was half
        // done and is finished by completing.
        Assert.Equal("turn", Notes());
        Assert.Equal(10, ship.Position.X);
        Assert.False(endless.IsActive);

        // Inside another sequence one turn of 0.5 seconds counts as the whole step; otherwise
        // "after" would never come.
        new Sequence().Append(ship.MoveYTo(10, 0.5f).Looped()).Call(Note("after"));
        // A turn without length could repeat forever within one frame, so it is called just once.
        new Sequence().Call(Note("empty")).Looped();
        Step(31);
        Assert.Equal("empty after", Notes());
    }

    [Fact]
    public void StepsAddedUnderWayFollowWithoutAJump()
    {
        var walk = new Sequence().Append(ship.MoveXTo(60, 1)).Call(Note("a")).Ease(Ease.OutSine);
        var before = 0f;
        for (var frame = 0; frame < 130; frame++)
        {
            // After 40 frames the ease has brought the ship to 60 * sin 60° = 52. Worked out anew
            // over two seconds it would be 120 * sin 30° = 60, a jump of 8, which the limit of 2 a
            // frame would catch.
            if (frame == 40)
                walk.Append(ship.MoveXTo(120, 1)).Call(Note("b"));
            Step();
            Assert.InRange(ship.Position.X - before, 0, 2);
            before = ship.Position.X;
        }

        Assert.Equal("a b", Notes());
        Assert.Equal(120, ship.Position.X);
    }

    [Fact]
    public void RewindingAndGoingBackUndoTheStepsFromLastToFirst()
    {
        var way = new Sequence()
            .Append(ship.MoveXTo(10, 1))
            .Append(ship.MoveXTo(0, 1))
            .Call(Note("there"))
            .Kept();
        Step(90);
        way.PlayBackwards();
        Step(60);
        // 90 frames forward and 60 back leave it at half a second, midway in the first move.
        Assert.Equal(5, ship.Position.X, 3);
        Step(31);
        Assert.Equal(Vector3.Zero, ship.Position);

        way.Play();
        Step(60);
        // The second move began at 10. If it were undone after the first, the ship would be left
        // there instead of at 0.
        way.Rewind();
        Assert.Equal(0, ship.Position.X);
        way.Complete();
        way.Rewind();
        way.Complete();
        // Only the two completions reach the call; going backwards and rewinding don't make it.
        Assert.Equal("there there", Notes());
    }

    /// <summary>
    /// Returns the action instead of noting at once, so the text is written only when the sequence
    /// gets there.
    /// </summary>
    Action Note(string text) => () => notes.Add(text);
}
