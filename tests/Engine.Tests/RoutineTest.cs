namespace Engine.Tests;

public class RoutineTest : GameTest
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
}
