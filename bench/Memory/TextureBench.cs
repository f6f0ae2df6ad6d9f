using Desktop;
using Engine;
using Stage;

namespace Bench.Memory;

/// <summary>The textures stay within their limit in one sitting of the menu, a level in every room, and all stories.</summary>
static class TextureBench
{
    const int WindowWidth = 540;
    const int MostMegabytes = 256;
    const int LevelsPerRoom = 10;
    const int Rooms = 10;

    internal static void Run(Limits limits)
    {
        var logOutput = Log.Output;
        Log.Output = TextWriter.Null;
        using var renderer = new OffscreenRenderer(WindowWidth);
        using var game = new RunningGame(new PlayOptions(), renderer);
        var meter = new TextureMeter(renderer);
        game.Stepped += meter.OnFrame;
        game.Start();

        // As in the real window, textures are preloaded.
        GameLoop.WaitsForLoads = false;
        var peak = Walk(new GameTour(game)).Max(meter.EndStretch);
        Log.Output = logOutput;
        limits.AtMost(MostMegabytes, peak, $"MB of textures at once, on the card and decoded, in a window {WindowWidth} pixels wide");
    }

    /// <summary>Yields the name of each stretch when it has been played.</summary>
    static IEnumerable<string> Walk(GameTour tour)
    {
        tour.OpenMenu();
        yield return "menu";

        for (var room = 1; room <= Rooms; room++)
            tour.VisitLevel($"Main/{room * LevelsPerRoom}");
        yield return "levels";

        foreach (var story in GameTour.Stories)
        {
            tour.OpenStory(story);
            tour.ReadToEnd();
            yield return story.ProgressName;
        }
    }
}
