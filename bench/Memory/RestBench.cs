using Desktop;
using Engine;
using Modules.Story;
using Stage;

namespace Bench.Memory;

/// <summary>Checks that the idle menu and an idle story allocate nothing, drawing included.</summary>
static class RestBench
{
    const int Width = 108;
    const int Frames = 600;

    internal static void Run(Limits limits)
    {
        using var renderer = new OffscreenRenderer(Width);
        using var tour = new GameTour(renderer);
        tour.OpenMenu();
        Check("the menu");
        tour.OpenStory(GameTour.Stories[0]);
        Check("a story's line");
        tour.ReadToChoice();
        StopGlints(tour.Game);
        Check("a story's choice without glints");

        void Check(string place)
        {
            Play(tour.Game, renderer);
            var (frames, bytes) = Play(tour.Game, renderer);
            limits.AtMost(0, frames, $"of {Frames} frames of {place} allocate ({bytes} bytes in all)");
        }
    }

    /// <summary>A glint over the answers allocates when it begins, like a hint on the board. A timer starts them once for each choice.</summary>
    static void StopGlints(RunningGame game)
    {
        var glints = Scenes.FindFirst<AnswerButtonTweenSequence>()!;
        glints.StopAnimation();
        game.Await(() => glints.IsAnimationActive, () => "the answers never glint.");
        glints.StopAnimation();
    }

    /// <summary>Returns how many frames allocated, and how much.</summary>
    static (int Frames, long Bytes) Play(RunningGame game, OffscreenRenderer renderer)
    {
        var frames = 0;
        var bytes = 0L;
        for (var frame = 0; frame < Frames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            renderer.Paint();
            var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            frames += allocated > 0 ? 1 : 0;
            bytes += allocated;
            renderer.Finish();
        }

        return (frames, bytes);
    }
}
