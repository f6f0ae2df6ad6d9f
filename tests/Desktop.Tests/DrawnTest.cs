using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;
using Engine;
using Engine.Drawing;
using Engine.Platform;

namespace Desktop.Tests;

/// <summary>
/// Draws real pictures and looks at them. The graphics library serves only the thread that woke it, so all of these tests run
/// on one of their own.
/// </summary>
public abstract class DrawnTest
{
    static readonly BlockingCollection<Action> work = [];
    static OffscreenRenderer? renderer;

    static DrawnTest() => new Thread(Work) { IsBackground = true }.Start();

    protected static OffscreenRenderer OffscreenRenderer => renderer ??= new OffscreenRenderer();

    /// <summary>Runs a test on the drawing thread, from a fresh start of the game, and leaves nothing of it to other tests.</summary>
    protected static void Draw(Action test)
    {
        ExceptionDispatchInfo? failure = null;
        using var done = new ManualResetEventSlim();
        work.Add(() =>
        {
            try
            {
                StaticState.Reset();
                Clock.FollowFrames(GameTest.FirstDay);
                Chance.SetSeed(1);
                OffscreenRenderer.Resize(Screen.Width);
                OffscreenRenderer.Attach();
                test();
            }
            catch (Exception exception)
            {
                failure = ExceptionDispatchInfo.Capture(exception);
            }

            StaticState.Reset();
            done.Set();
        });
        done.Wait();
        failure?.Throw();
    }

    /// <summary>Shows a scene of the gallery after some seconds.</summary>
    protected static Picture Show(string scene, float seconds = 0.1f)
    {
        Launch.Scene(scene);
        Pass(seconds);
        return OffscreenRenderer.Capture();
    }

    protected static void Pass(float seconds)
    {
        for (var time = 0f; time < seconds; time += GameLoop.StepSeconds)
            GameLoop.Step();
    }

    /// <summary>The mean colour around a point of the screen, counted from its centre.</summary>
    protected static Color ColorAt(Picture picture, float x, float y, int reach = 3)
    {
        var scale = (float)picture.Width / Screen.Width;
        var (column, row) = ((int)((x + Screen.Width / 2) * scale), (int)((Screen.Height / 2 - y) * scale));
        var sum = default(Color);
        for (var dy = -reach; dy <= reach; dy++)
            for (var dx = -reach; dx <= reach; dx++)
                sum += picture[column + dx, row + dy];

        return sum * (1f / (2 * reach + 1) / (2 * reach + 1));
    }

    protected static float Distance(Color one, Color other) => MathF.Abs(one.r - other.r) + MathF.Abs(one.g - other.g) + MathF.Abs(one.b - other.b);

    static void Work()
    {
        foreach (var action in work.GetConsumingEnumerable())
            action();
    }
}
