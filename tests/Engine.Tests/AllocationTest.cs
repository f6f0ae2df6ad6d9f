/*
 * Fills a scene with components, repeating tweens, sequences and routines, then checks that 200
 * further steps allocate no managed memory.
 */
using System.Numerics;
using Engine.Tweens;

namespace Engine.Tests;

public class AllocationTest : GameTest
{
    [Fact]
    public void ABusyFrameLeavesNothingToCollect()
    {
        for (var i = 0; i < 2000; i++)
            new SceneObject("worker").Add<Worker>();
        for (var i = 0; i < 100; i++)
        {
            var host = new SceneObject("host");
            host.Transform.MoveTo(new Vector3(100, 0, 0), 0.5f).Looped(kind: LoopKind.Yoyo).Ease(Ease.OutBack);
            new Sequence().Append(host.Transform.ScaleTo(2, 0.3f)).Call(() => host.Layer++).Wait(0.1f).Looped();
            host.Transform.ShakeRotation(0.4f, 10).Looped();
            host.Add<Worker>().StartRoutine(Walk());
        }

        // These steps are a warm-up, so that whatever is set up on first use doesn't count as
        // allocation of a usual frame. The tweens loop and Walk never ends, so all of them are
        // still at work while measured.
        Step(200);
        Assert.Equal(0, Allocated(() => Step(200)));
    }

    static IEnumerator<Wait> Walk()
    {
        while (true)
        {
            yield return Wait.ForFrame;
            yield return Wait.For(0.05f);
        }
    }

    sealed class Worker : Component
    {
        float angle;

        protected override void OnFrame(float deltaTime) => Transform.LocalAngle = angle += deltaTime;
    }
}
