/*
 * Checks the routines that AsyncOperationExtension runs outside any particular scene object: when
 * they advance, when they call back and what can stop them. The counters steps and calls show how
 * far the shared iterator has come and how often a callback ran. Frames pass only through Step, so
 * each count is exact.
 */
using System.Collections;
using Engine;
using Modules.Async;

namespace Core.Tests.Async;

public class AsyncOperationTest : GameTest
{
    int calls;
    int steps;

    IEnumerator ThreeSteps()
    {
        for (steps = 1; steps <= 3; steps++)
            yield return Wait.For(100);
    }

    [Fact]
    public void AnIteratorMovesOnceAFrameWhateverItYields()
    {
        AsyncOperationExtension.StartRoutine(ThreeSteps(), () => calls++);
        // Starting runs the iterator up to its first yield. Two frames bring steps to 3, and a
        // further one lets the loop end and the callback run, although each yield asks for a wait
        // of 100.
        Assert.Equal(1, steps);
        Step(2);
        Assert.Equal((3, 0), (steps, calls));
        Step();
        Assert.Equal(1, calls);
    }

    [Fact]
    public void AnOperationCallsBackWhenDoneOrAtOnceWhenItIsAlready()
    {
        Resources.Register("thing", () => new TextAsset([]));
        var load = Resources.LoadInBackground<TextAsset>("thing");
        AsyncOperationExtension.StartRoutine(load, () => calls++);
        AsyncOperationExtension.StartRoutine(load, null);
        Assert.Equal(0, calls);
        Step();
        Assert.Equal(1, calls);

        // The operation is done by now, so the callback runs within the call and not again in the
        // next frame.
        AsyncOperationExtension.StartRoutine(load, () => calls++);
        Assert.Equal(2, calls);
        Step();
        Assert.Equal(2, calls);
    }

    [Fact]
    public void OnlyItsOwnWaitsAreStopped()
    {
        AsyncOperationExtension.StopRoutine(null);
        // This routine was started on a behaviour of its own, so the extension must leave it
        // running. Stopping null or the same routine twice does nothing.
        var foreign = new SceneObject("other").Add<AsyncOperationBehaviour>().StartRoutine(Forever());
        var own = AsyncOperationExtension.StartRoutine(ThreeSteps(), () => calls++);

        AsyncOperationExtension.StopRoutine(foreign);
        AsyncOperationExtension.StopRoutine(own);
        AsyncOperationExtension.StopRoutine(own);
        Step(5);

        Assert.True(foreign.IsRunning);
        Assert.Equal((1, 0), (steps, calls));
    }

    [Fact]
    public void AWaitOutlivesTheSceneThatAskedForIt()
    {
        Scenes.Register("level", () => AsyncOperationExtension.StartRoutine(ThreeSteps(), () => calls++), isHome: true);
        var load = Scenes.Load("level");
        Step();

        // The iterator is still under way when the scene that started it goes.
        Scenes.Unload(load.Scene!);
        Step(4);

        Assert.Equal(1, calls);
    }

    static IEnumerator<Wait> Forever()
    {
        while (true)
            yield return Wait.ForFrame;
    }
}
