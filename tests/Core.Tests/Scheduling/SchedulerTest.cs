/*
 * Drives a Scheduler through simulated frames and counts the callbacks it makes. Tests schedule
 * First or Second, advance time with Step or CallsIn, and compare the shared list of calls. A task
 * is identified by its owner together with its method, which is why the same method can be
 * scheduled for two owners at once. Changes to the schedule take effect between frames, and
 * callbacks run during a step on the thread that steps.
 */
using Engine;
using Modules.Scheduling;

namespace Core.Tests.Scheduling;

public class SchedulerTest : GameTest
{
    readonly List<string> calls = [];
    readonly Scheduler scheduler;

    public SchedulerTest() => scheduler = new SceneObject("Scheduler").Add<Scheduler>();

    void First() => calls.Add("first");

    void Second() => calls.Add("second");

    /// <summary>
    /// Empties the list first, so the result covers these frames alone and earlier calls are
    /// forgotten.
    /// </summary>
    int CallsIn(int frames, float seconds)
    {
        calls.Clear();
        Step(frames, seconds);
        return calls.Count;
    }

    [Theory]
    [InlineData(0, 0.1f, 1)]
    [InlineData(0.25f, 0.1f, 3)]
    [InlineData(1, 5, 1)]
    public void ADelayedCallComesOnceInTheFirstFrameThatReachesIt(float delay, float frame, int frames)
    {
        // With a delay of 0.25 and frames of 0.1 the time left is 0.15, then 0.05, then below
        // zero, so the call comes in the third frame. A delay of 0 still waits for the next frame
        // instead of calling at once.
        var task = scheduler.CallMethodWithDelay(this, First, delay, false);
        Assert.Equal(delay, task.GetRemainingTime());

        Assert.Equal(0, CallsIn(frames - 1, frame));
        Assert.Equal(1, CallsIn(1, frame));
        Assert.Equal(0, CallsIn(100, frame));
    }

    [Fact]
    public void ARepeatedCallCatchesUpOnceAFrame()
    {
        scheduler.ScheduleMethod(this, First, 1, false);

        // Time owed is kept but paid with one call a frame: 3.5 leaves 2.5, then 2.6 leaves 1.6,
        // 1.7 leaves 0.7, 0.8 is too little, and 1.1 is enough again.
        Assert.Equal([1, 1, 1, 0, 1], new[] { 3.5f, 0.1f, 0.1f, 0.1f, 0.3f }.Select(frame => CallsIn(1, frame)));
    }

    [Fact]
    public void OnlyUnscaledCallsComeWhileTimeStandsStill()
    {
        // Scaled time stands still at 0, so First never becomes due while Second counts real frame
        // time.
        Time.Scale = 0;
        scheduler.ScheduleMethod(this, First, 0.1f, false);
        scheduler.ScheduleMethod(this, Second, 0.1f, true);
        Step(2, 0.1f);

        Assert.Equal(["second", "second"], calls);
    }

    [Fact]
    public void SchedulingAgainStartsAnewAndTheScheduleChangesBetweenFrames()
    {
        scheduler.ScheduleMethod(this, First, 1, false);
        Step(1, 0.9f);
        // Replaces the task that had already gathered 0.9 of its second. Had the old one survived,
        // it would be called in the next 0.4.
        scheduler.ScheduleMethod(this, First, 0.5f, false);
        Assert.Equal(0, CallsIn(1, 0.4f));
        Assert.Equal(1, CallsIn(1, 0.1f));

        // The second call only finds the task that is leaving already.
        scheduler.UnscheduleMethod(this, First);
        scheduler.ScheduleMethod(this, First, 0.1f, false);
        Assert.Equal(0, CallsIn(3, 1));

        // The cancellation happens inside a frame, and First still gets its turn in that frame;
        // the two frames after it bring no call.
        scheduler.CallMethodWithDelay(this, () => scheduler.UnscheduleMethod(this, First), 0, false);
        scheduler.ScheduleMethod(this, First);
        Assert.Equal(1, CallsIn(3, 1));
    }

    [Fact]
    public void OwnersPauseAndCancelTheirOwnCalls()
    {
        var other = new object();
        scheduler.ScheduleMethod(this, First);
        scheduler.ScheduleMethod(this, Second);
        // The same method under another owner is a separate task, untouched by what is done for
        // this one.
        scheduler.ScheduleMethod(other, First);
        Step();

        scheduler.PauseAllMethodForTarget(this);
        scheduler.UnpauseMethod(this, Second);
        // First of this owner is paused, leaving its Second and the other owner's First.
        Assert.Equal(2, CallsIn(1, 1));
        scheduler.UnpauseAllMethodForTarget(this);
        scheduler.PauseMethod(other, First);
        // Now both calls of this owner come and the other owner's is held back. Once this owner's
        // are cancelled, nothing remains to be called.
        Assert.Equal(2, CallsIn(1, 1));
        scheduler.UnscheduleAllMethodForTarget(this);
        Assert.Equal(0, CallsIn(1, 1));
    }

    [Fact]
    public void CallsOfADestroyedOwnerAreDroppedAndAFailureStopsNobodyElse()
    {
        var owner = new SceneObject("owner").Add<Singletons.Manager>();
        scheduler.CallMethodWithDelay(owner, First, 0.2f, false);
        // The exception is caught and logged once, and Second, due in the same frame, is still
        // called.
        scheduler.CallMethodWithDelay(this, () => throw new InvalidOperationException("broken"), 0.2f, false);
        scheduler.CallMethodWithDelay(this, Second, 0.2f, false);
        owner.Owner.Destroy();
        Step(5, 0.1f);

        Assert.Equal(["second"], calls);
        Assert.Contains("broken", Assert.Single(log.Texts(LogLevel.Error)));
    }

    [Fact]
    public void OtherThreadsReachTheMainOneByACallWithoutDelay()
    {
        var threads = Enumerable.Range(0, 8).Select(_ => new Thread(() =>
        {
            // Calls with a delay are not merged although owner and method are the same, so 8
            // threads times 1000 calls must give 8000.
            for (var i = 0; i < 1000; i++)
                scheduler.CallMethodWithDelay(this, First, 0, true);
        })).ToList();
        threads.ForEach(thread => thread.Start());
        while (threads.Exists(thread => thread.IsAlive))
            Step();
        // Picks up calls that were added after the last step of the loop began.
        Step();

        Assert.Equal(8000, calls.Count);
    }

    [Fact]
    public void CachedCallbacksAreCalledOnce()
    {
        var cache = new CallbackCache<string>();
        Assert.False(cache.Call("key", ""));
        cache.AddCallback("key", calls.Add);
        // An equal delegate under the same key is kept once, so "a" is noted a single time.
        cache.AddCallback("key", calls.Add);
        // Clears the key while its callbacks are being called, which the cache has to endure; the
        // next Call finds nothing and returns false.
        cache.AddCallback("key", _ => cache.RemoveAll("key"));
        Assert.True(cache.DoesCallersExist("key"));

        Assert.True(cache.Call("key", "a"));
        Assert.False(cache.Call("key", "b"));
        Assert.Equal(["a"], calls);
    }

    [Fact]
    public void UnschedulingANullActionCancelsNothing()
    {
        var wasCalled = false;
        Scheduler.Instance.CallMethodWithDelay(this, () => wasCalled = true, 0.1f, false);
        // A null action must not be taken as a wildcard for all calls of this owner.
        Scheduler.Instance.UnscheduleMethod(this, null!);
        Pass(1);
        Assert.True(wasCalled);
    }
}
