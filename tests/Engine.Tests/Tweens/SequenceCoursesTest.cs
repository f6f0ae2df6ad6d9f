/*
 * Checks that a sequence makes the same calls in the same order whether it runs frame by frame, in
 * huge steps, or is completed or killed on the way. Make builds a random tree of calls, waits,
 * tweens and nested sequences from a seed, and Play runs it until it is inactive and returns the
 * notes. The same seed gives the same tree, so the runs of one seed can be compared with each
 * other. Two further tests cover steps added during the run and a kill from within an update.
 */
using Engine.Tweens;

namespace Engine.Tests.Tweens;

/// <summary>Hundreds of sequences put together by chance, each run in several ways.</summary>
public class SequenceCoursesTest : WitnessTest
{
    const int Sequences = 1500;

    [Fact]
    public void TheCallsAreTheSameHoweverASequenceComesToItsEnd()
    {
        for (var seed = 0; seed < Sequences; seed++)
        {
            var calls = Play(seed, sequence => GameLoop.Step());
            Assert.EndsWith("end", calls);

            // One frame now covers 100 frames' time, so many steps begin and end within it and
            // must still call in order. The scale has to be back at 1 before the next runs.
            Time.Scale = 100;
            Assert.Equal(calls, Play(seed, sequence => GameLoop.Step()));
            Time.Scale = 1;
            // Stops at 0 to 49 frames, so completion meets sequences that haven't begun, are under
            // way or have already ended. In the last case it must add no call.
            var frames = seed % 50;
            Assert.Equal(calls, Play(seed, sequence =>
            {
                Step(frames);
                sequence.Complete();
            }));
            Assert.Equal(calls, Play(seed, sequence =>
            {
                Step(frames);
                sequence.Kill(complete: true);
            }));
        }
    }

    [Theory]
    [InlineData("frames")]
    [InlineData("complete")]
    [InlineData("kill")]
    public void StepsAppendedOnTheWayRunAlsoInANestedSequence(string road)
    {
        var inner = new Sequence().Wait(0.1f);
        // The inner sequence grows while its own last call runs. The outer one must wait for the
        // added steps before it calls "behind", and likewise must not end before "appended".
        inner.Call(() => inner.Wait(0.2f).Call(() => notes.Add("inner")));
        var outer = new Sequence().Append(inner).Ease(Ease.InQuad).WhenDone(() => notes.Add("end"));
        outer.Call(() =>
        {
            notes.Add("behind");
            outer.Wait(0.3f).Call(() => notes.Add("appended"));
        });

        if (road == "frames")
            Pass(2);
        else if (road == "complete")
            outer.Complete();
        else
            outer.Kill(complete: true);

        Assert.Equal(["inner", "behind", "appended", "end"], notes);
        Assert.Empty(log.Entries);
    }

    [Theory]
    [InlineData(0.01f)]
    [InlineData(1)]
    public void KillingWithCompletionFromTheUpdateCallbackTellsTheEndOnce(float duration)
    {
        var tween = Tween.Run(duration, _ => { }).WhenDone(() => notes.Add("end"));
        tween.WhenUpdated(() => tween.Kill(complete: true));
        Step(3);
        Assert.Equal("end", Notes());
    }

    string Play(int seed, Action<Sequence> goOn)
    {
        var sequence = Make(new Random(seed), 0).WhenDone(() => notes.Add("end"));
        // This goes on until the sequence ends, so Make must never build an endless one.
        while (sequence.IsActive)
            goOn(sequence);
        return Notes();
    }

    Sequence Make(Random random, int depth)
    {
        var sequence = new Sequence();
        // The number counts down, so a sequence of three steps holds a3, a2 and a1 in this order,
        // and b or c stands for deeper levels. Chance is drawn only while building, never in a
        // callback, so the way of running can't influence the tree.
        for (var left = random.Next(1, 5); left > 0; left--)
        {
            var name = $"{(char)('a' + depth)}{left}";
            // The last two cases nest and are left out at depth 2, which limits the tree to three
            // levels.
            _ = random.Next(depth < 2 ? 6 : 4) switch
            {
                0 => sequence.Call(() => notes.Add(name)),
                1 => sequence.Wait(Length(random)),
                2 => sequence.Append(MakeStep(random, name)),
                3 => sequence.Join(MakeStep(random, name)),
                4 => sequence.Append(Make(random, depth + 1)),
                _ => sequence.Join(Make(random, depth + 1)),
            };
        }

        return Settle(sequence, random);
    }

    Tween MakeStep(Random random, string name) =>
        Settle(Tween.Run(Length(random), _ => { }), random).WhenDone(() => notes.Add(name));

    static T Settle<T>(T tween, Random random) where T : Tween
    {
        // One to three turns, never endless.
        if (random.Next(3) == 0)
            tween.Looped(random.Next(1, 4), (LoopKind)random.Next(3));
        if (random.Next(3) == 0)
            tween.Delayed(Length(random));
        // The upper bound is exclusive, so Flash itself is never drawn.
        return random.Next(4) == 0 ? tween.Ease((Ease)random.Next((int)Ease.Linear, (int)Ease.Flash)) : tween;
    }

    /// <summary>Tenths of a second, so that many steps meet.</summary>
    static float Length(Random random) => random.Next(4) * 0.1f;
}
