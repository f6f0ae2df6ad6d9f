using Bench.Frames;
using Engine;
using Modules.Match3;
using Quenlith.Match3;
using Stage;

namespace Bench.Playing;

/// <summary>Checks that a level's screen and board are built before the player notices a wait.</summary>
static class LevelStartBench
{
    internal static void Run(Limits limits)
    {
        var logOutput = Log.Output;
        Log.Output = TextWriter.Null;
        using var game = new RunningGame(new PlayOptions(), renderer: null);
        game.Start();

        var seconds = Stopclock.Best(() => Open(game), () => Leave(game));
        Log.Output = logOutput;
        limits.AtMost(20, seconds / GameLoop.StepSeconds, "frames' time from the request for a full level until it stands");
    }

    static void Open(RunningGame game)
    {
        DirectLevel.Open("Test/1", seed: 1);
        game.Await(() => Match3Manager.InstanceIfExist?.Board is { Width: > 0 }, () => "the level was not built.");
    }

    static void Leave(RunningGame game)
    {
        DirectLevel.Leave();
        game.Await(() => DirectLevel.IsClosed, () => "the level was not closed.");
    }
}
