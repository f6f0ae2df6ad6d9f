/*
 * Runs a Timer by hand with updates of chosen length and checks the order of its notifications.
 * Make wires a timer of one second so that updates, named events and the finish each write a note;
 * Run clears the notes, repeats an update of half a second and joins what was written. The
 * expected strings are therefore complete logs, in which a missing or extra notification shows.
 */
using Engine;
using Timer = Quenlith.Timer;

namespace Core.Tests.Scheduling;

public class TimerTest : GameTest
{
    readonly List<string> notes = [];

    Timer Make(bool isLoop)
    {
        var timer = Timer.Create(1, isLoop)!;
        timer.OnUpdate += (_, _) => notes.Add($"{timer.CurrentTime}");
        timer.OnFinished += _ => notes.Add("finished");
        timer.AddEvent("end", 1, _ => notes.Add("end"));
        timer.AddEvent("start", 0, _ => notes.Add("start"));
        // The name is taken, so this event is refused and "twice" never appears in the logs.
        timer.AddEvent("start", 0, _ => notes.Add("twice"));
        // Lies beyond the maximum of 1 and must stay silent even when an update carries the time
        // to 1.5.
        timer.AddEvent("late", 1.01f, _ => notes.Add("late"));
        return timer;
    }

    string Run(Action<float> update, int times)
    {
        notes.Clear();
        for (var i = 0; i < times; i++)
            update(0.5f);
        return string.Join(" ", notes);
    }

    [Theory]
    [InlineData(false, "0.5 start 1 end 1.5 finished callback")]
    [InlineData(true, "0.5 start 1 end 1.5 finished callback 0.5 start 1 end 1.5 finished 0.5 start")]
    public void ItFinishesInTheUpdateThatFindsTheTimeOver(bool isLoop, string expected)
    {
        var timer = Make(isLoop);
        timer.Start(_ => notes.Add("callback"));
        // A start while the timer runs is ignored, and its callback with it.
        timer.Start(_ => notes.Add("ignored"));

        // Updates one to three reach 0.5, 1 and 1.5; the fourth finds the time over and only
        // finishes. A loop then begins at 0 again, so the ninth update is the first of the third
        // round. The callback of Start comes once, not with each round.
        Assert.Equal(expected, Run(timer.Update, 9));
        Assert.Equal(isLoop, timer.IsStarted);
    }

    [Fact]
    public void LoopUpdateCountsLoopsAndNeverFinishes()
    {
        var timer = Make(isLoop: true);
        timer.Start();

        // The time runs on to 2 instead of returning to 0, and the two finished notes match the
        // loop count of 2.
        Assert.Equal("0.5 start 1 end finished finished 2 start", Run(timer.LoopUpdate, 4));
        Assert.Equal((2, true), (timer.LoopCount, timer.IsStarted));
    }

    [Fact]
    public void PausingHoldsAndStoppingEndsItSilently()
    {
        var timer = Make(isLoop: false);
        // Pausing before the start has no effect on the run that follows.
        timer.Pause();
        timer.Start();
        timer.Update(0.25f);
        timer.Pause();
        Assert.Equal("", Run(timer.Update, 5));
        Assert.Equal((0.25f, 0.75f, 0.25f), (timer.CurrentT, timer.LeftTime, timer.LoopCurrentT));
        timer.Resume();
        // Goes on from 0.25 to 0.75. The start event fired in the first update and doesn't repeat.
        Assert.Equal("0.75", Run(timer.Update, 1));

        // The time returns to 0 and the timer counts as finished, but no finished note is written.
        timer.Stop();
        Assert.Equal("", Run(timer.Update, 5));
        Assert.Equal((0, true), (timer.CurrentTime, timer.IsFinished));
    }

    [Fact]
    public void ANegativeMaximumIsRefused()
    {
        Assert.Null(Timer.Create(-0.1f, false));
        // NaN < 0 is false, so NaN has to be refused by more than that comparison.
        Assert.Null(Timer.Create(float.NaN, false));
        Assert.Equal("Create Timer ERROR : maxTime < 0!!!", log.Texts(LogLevel.Error)[0]);
    }

    /// <summary>
    /// Hours don't roll over into days, but 400000 seconds, which are 111:06:40, show 60 as their
    /// hours.
    /// </summary>
    [Theory]
    [InlineData(3725, "01:02:05")]
    [InlineData(90000, "25:00:00")]
    [InlineData(400000, "60:06:40")]
    public void TimesAreShownInTwoDigits(float seconds, string text) => Assert.Equal(text, Timer.GetTimeHHMMSS(seconds));

    [Fact]
    public void AnEventThatRemovesItselfLeavesTheNextOneItsTurn()
    {
        var fired = new List<string>();
        var timer = new Quenlith.Timer(1, isLoop: false);
        // Both events fall due in the same update, and each removes itself while the timer is
        // going through them; the second must not be skipped.
        foreach (var name in new[] { "first", "second" })
            timer.AddEvent(name, 0.5f, _ =>
            {
                fired.Add(name);
                timer.RemoveEvent(name);
            });
        timer.Start();
        timer.Update(0.6f);
        Assert.Equal(["first", "second"], fired);
    }
}
