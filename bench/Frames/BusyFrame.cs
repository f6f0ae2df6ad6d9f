using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Bench.Frames;

/// <summary>Checks that a busy frame allocates nothing.</summary>
static class BusyFrame
{
    const int Frames = 1000;

    internal static void Run(Limits limits)
    {
        StaticState.Reset();
        for (var i = 0; i < 2000; i++)
            new SceneObject("spinner").Add<Spinner>();
        for (var i = 0; i < 100; i++)
        {
            var host = new SceneObject("host").Add<Spinner>();
            host.Transform.MoveTo(new Vector3(100, 0, 0), 0.5f).Looped(kind: LoopKind.Yoyo).Ease(Ease.OutBack);
            host.Transform.ScaleTo(2, 0.3f).Looped();
            new Sequence().Append(host.Transform.RotateTo(90, 0.4f)).Wait(0.1f).Looped();
            host.StartRoutine(Blink());
        }

        Step(Frames);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(Frames);
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        limits.AtMost(0, allocated, "bytes allocated by frames of 2,000 components, 300 tweens and 100 routines");
        Console.WriteLine($"  such a frame: {Stopclock.Best(() => Step(Frames)) / Frames * 1000:0.000} ms");
    }

    static void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
            GameLoop.Step();
    }

    static IEnumerator<Wait> Blink()
    {
        while (true)
        {
            yield return Wait.ForFrame;
            yield return Wait.For(0.05f);
        }
    }

    sealed class Spinner : Component
    {
        float angle;

        protected override void OnFrame(float deltaTime) => Transform.LocalAngle = angle += 90 * deltaTime;
    }
}
