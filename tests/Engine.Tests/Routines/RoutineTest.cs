using Engine.Platform;

namespace Engine.Tests;

public class RoutineTest : WitnessTest
{
    readonly Witness host;

    public RoutineTest()
    {
        host = new SceneObject("host").Add<Witness>();
        host.Enabled = false;
        notes.Clear();
    }

    [Fact]
    public void WaitsEndInTheirFrame()
    {
        var isOpen = true;
        IEnumerator<Wait> Steps()
        {
            notes.Add("begun");
            yield return Wait.Until(() => isOpen);
            notes.Add("open");
            yield return Wait.For(0);
            notes.Add("next");
            yield return Wait.For(GameLoop.StepSeconds * 2);
            notes.Add("later");
            yield return Wait.ForFrameEnd;
            notes.Add("end");
        }

        host.StartRoutine(Steps());
        Assert.Equal("begun open", Notes());
        Step();
        Assert.Equal("next", Notes());
        Step();
        Assert.Equal("", Notes());
        Step();
        Assert.Equal("later end", Notes());
    }

    /// <summary>A click belongs to the frame that it begins, so the wait of its answer ends in the next one.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(100)]
    public void EveryWaitTakesAFrameAtLeastWhateverTheTimeDoes(float scale)
    {
        IEnumerator<Wait> Steps()
        {
            notes.Add("a");
            yield return Wait.For(0);
            notes.Add("b");
            yield return Wait.ForFrame;
            notes.Add("c");
            yield return Wait.ForReal(GameLoop.StepSeconds);
            notes.Add("d");
            yield return Wait.For(scale / 100);
            notes.Add("e");
            yield return Wait.For(scale / 100);
            notes.Add("f");
        }

        Time.Scale = scale;
        MainThread.Post(() => host.StartRoutine(Steps()));
        var frames = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            Step();
            frames.Add(Notes());
        }

        Assert.Equal(["a", "b", "c", "d", "e", "f"], frames);
    }

    [Fact]
    public void AWaiterGoesOnInTheFrameInWhichTheOtherEnds()
    {
        Routine? slow = null;
        IEnumerator<Wait> Waiter()
        {
            yield return Wait.ForFrame;
            yield return Wait.For(slow!);
            notes.Add("after");
        }

        IEnumerator<Wait> Slow()
        {
            yield return Wait.For(GameLoop.StepSeconds * 3);
            notes.Add("slow");
        }

        host.StartRoutine(Waiter());
        slow = host.StartRoutine(Slow());
        Step(2);
        Assert.Equal("", Notes());
        Step();
        Assert.Equal("slow after", Notes());
    }

    [Fact]
    public void StoppingWorksAtAnyWaitAndFromInside()
    {
        Routine self = null!;
        IEnumerator<Wait> Waiting(string name, Wait wait)
        {
            using var end = new End(() => notes.Add($"{name} closed"));
            yield return wait;
            notes.Add("never");
        }

        IEnumerator<Wait> Stopping(Action stop)
        {
            using var end = new End(() => notes.Add("closed"));
            yield return Wait.ForFrame;
            stop();
            notes.Add("stopped");
            yield return Wait.Until(() => throw new InvalidOperationException("Nobody waits any more."));
        }

        self = host.StartRoutine(Stopping(() => self.Stop()));
        Routine[] others =
        [
            host.StartRoutine(Waiting("frame", Wait.ForFrame)),
            host.StartRoutine(Waiting("time", Wait.For(0))),
            host.StartRoutine(Waiting("end", Wait.ForFrameEnd)),
            host.StartRoutine(Waiting("routine", Wait.For(self))),
            host.StartRoutine(Waiting("condition", Wait.Until(() => false))),
        ];
        foreach (var other in others)
            other.Stop();
        Assert.Equal("frame closed time closed end closed routine closed condition closed", Notes());

        Step(2);
        others[0].Stop();
        Assert.Equal("stopped closed", Notes());

        host.StartRoutine(Stopping(() => host.Owner.SetActive(false)));
        Step(2);
        Assert.Equal("stopped closed", Notes());
        Assert.Empty(log.Entries);
        Assert.False(host.StartRoutine(Waiting("inactive", Wait.ForFrame)).IsRunning);
    }

    [Fact]
    public void WaitingForNothingLosesNoFrame()
    {
        IEnumerator<Wait> Steps(Routine? other)
        {
            yield return Wait.For(other);
            yield return Wait.For((Routine?)null);
            notes.Add("through");
        }

        host.StartRoutine(Steps(host.StartRoutine(Steps(null))));
        Assert.Equal("through through", Notes());
    }

    [Fact]
    public void DeactivationEndsRoutinesAndDisablingDoesNot()
    {
        IEnumerator<Wait> Endless()
        {
            while (true)
                yield return Wait.ForFrame;
        }

        var routine = host.StartRoutine(Endless());
        host.Enabled = true;
        host.Enabled = false;
        Assert.True(routine.IsRunning);
        host.Owner.SetActive(false);
        host.Owner.SetActive(true);
        Assert.False(routine.IsRunning);
        routine.Stop();
    }

    sealed class End(Action call) : IDisposable
    {
        public void Dispose() => call();
    }
}
