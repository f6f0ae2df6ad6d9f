using System.Diagnostics;
using Desktop;
using Engine;
using Engine.Drawing;
using Engine.Platform;
using Microsoft.Xna.Framework.Graphics;

namespace Bench.Drawing;

/// <summary>
/// Draws a full board alternately with the engine and with MonoGame's SpriteBatch, into a target so small that the fill rate doesn't
/// hide the difference.
/// </summary>
static class DrawingBench
{
    const int Width = 108;
    const int Rounds = 1500;

    internal static void Run(Limits limits)
    {
        StaticState.Reset();
        PackedContent.Open(Application.ContentFolder);
        Scenes.Register("board", () => BoardPicture.Build());
        GameLoop.Start("board");
        using var renderer = new OffscreenRenderer(Width);
        GameLoop.Step();
        renderer.Capture();

        var list = new DrawList();
        list.Fill(Cameras.All[0]);
        limits.AtMost(40, list.Calls.Length, "draw calls of a full board");

        using var target = new RenderTarget2D(renderer.Device, Width, Width * 16 / 9);
        using var plain = new PlainBatch(target, list, renderer.TextureOf);
        var own = new double[Rounds];
        var other = new double[Rounds];
        var allocated = 0L;
        Action paint = renderer.Painter.Paint;
        Action paintPlain = plain.Draw;
        for (var i = 0; i < Rounds; i++)
        {
            GameLoop.Step();
            var before = GC.GetAllocatedBytesForCurrentThread();
            own[i] = Time(paint);
            if (i >= Rounds / 2)
                allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            renderer.Finish();

            other[i] = Time(paintPlain);
            renderer.Finish();
        }

        Console.WriteLine($"  {plain.Count} rectangles: {Typical(own) * 1000:0.000} ms, plain sprite batch {Typical(other) * 1000:0.000} ms");
        limits.AtMost(1.5, Typical(own) / Typical(other), "times a plain sprite batch");
        limits.AtMost(0, (double)allocated / (Rounds / 2), "bytes allocated a frame");
    }

    static double Time(Action draw)
    {
        var start = Stopwatch.GetTimestamp();
        draw();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>The 20th percentile of the warm second half, since other programs can only make rounds slower.</summary>
    static double Typical(double[] times) => times[(Rounds / 2)..].Order().ElementAt(Rounds / 10);
}
