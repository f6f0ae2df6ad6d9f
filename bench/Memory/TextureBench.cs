using Desktop;
using Desktop.Painting;
using Engine;
using Engine.Drawing;

namespace Bench.Memory;

/// <summary>The textures stay within their limits of memory and time in one sitting of the menu, a level in every room, and all stories.</summary>
static class TextureBench
{
    internal const string Name = "textures";

    const int MostMegabytes = 256;
    const double MostMilliseconds = 8;
    const int LevelsPerRoom = 10;
    const int Rooms = 10;

    /// <summary>The last is the largest picture that is painted, however large the window.</summary>
    static readonly int[] windowWidths = [540, Screen.Width, (int)(Painter.MaxDensity * Screen.Width)];

    internal static void Run(Limits limits)
    {
        foreach (var width in windowWidths)
            Run(limits, width);
    }

    /// <summary>Measures a window of this width only. Returns 1 if a limit is exceeded.</summary>
    internal static int Run(int width)
    {
        var limits = new Limits();
        Run(limits, width);
        return limits.AreKept ? 0 : 1;
    }

    static void Run(Limits limits, int width)
    {
        using var renderer = new OffscreenRenderer(width);
        using var tour = new GameTour(renderer);
        var meter = new TextureMeter(renderer);
        tour.Game.Stepped += meter.OnFrame;

        // As in the real window, textures are preloaded.
        GameLoop.WaitsForLoads = false;
        foreach (var stretch in Walk(tour))
            meter.EndStretch(stretch);

        limits.AtMost(MostMegabytes, meter.MostMegabytes, $"MB of textures at once, on the card and decoded, in a window {width} pixels wide");
        limits.AtMost(MostMilliseconds, meter.MostMilliseconds, "ms that a frame outside transitions spent on uploads");
        limits.AtMost(0, meter.Reloads, "evicted textures that a frame outside transitions had to wait for");
    }

    /// <summary>Yields the name of each stretch when it has been played.</summary>
    static IEnumerable<string> Walk(GameTour tour)
    {
        tour.OpenMenu();
        yield return "menu";

        // Levels and stories take turns, so that each finds the other's textures in the cache.
        var stories = GameTour.Stories;
        for (var room = 1; room <= Rooms; room++)
        {
            var level = $"Main/{room * LevelsPerRoom}";
            tour.PlayLevel(level);
            yield return level;

            if (stories.ElementAtOrDefault(room - 1) is not { } story)
                continue;

            tour.OpenStory(story);
            tour.ReadToEnd();
            yield return story.ProgressName;
        }
    }
}
