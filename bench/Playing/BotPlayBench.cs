using Engine;
using Modules.Match3;
using Quenlith.Match3;
using Stage;
using Stage.Bot;

namespace Bench.Playing;

/// <summary>Real levels played by the bot: fast enough for thousands of plays, and with little for the garbage collector.</summary>
static class BotPlayBench
{
    const int WarmUpRounds = 12;
    const int MeasuredRounds = 8;
    const int RestFrames = 1800;

    /// <summary>A small board, a full one, and one with crates.</summary>
    static readonly string[] levels = ["Main/1", "Test/1", "Main/7"];

    internal static void Run(Limits limits)
    {
        MeasurePlays(limits);
        MeasureRest(limits);
    }

    static void MeasurePlays(Limits limits)
    {
        using var game = new BotGame();
        for (var seed = 0; seed < WarmUpRounds; seed++)
            PlayRound(game, seed);

        var bytesBefore = GC.GetAllocatedBytesForCurrentThread();
        var rounds = Enumerable.Range(WarmUpRounds, MeasuredRounds).Select(seed => PlayRound(game, seed)).ToList();
        var bytes = GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
        var plays = rounds.SelectMany(round => round).ToList();

        // Other programs only ever slow a round down, so the best one holds.
        var speed = rounds.Max(round => round.Sum(play => play.Frames) * GameLoop.StepSeconds / round.Sum(play => play.RealSeconds));
        limits.AtMost(0, plays.Count(play => play.Fault is not null), "faults");
        limits.AtLeast(500, speed, "times faster than real time, with loading and all checks");
        limits.AtMost(2, bytes / 1024.0 / plays.Sum(play => play.Frames), "KB allocated in a step of a whole play");
    }

    static PlayResult[] PlayRound(BotGame game, int seed) => Array.ConvertAll(levels, level => game.Play(new PlayRequest(level, seed)));

    static void MeasureRest(Limits limits)
    {
        var logOutput = Log.Output;
        Log.Output = TextWriter.Null;
        using var game = new RunningGame(new PlayOptions(), renderer: null);
        game.Start();
        DirectLevel.Open("Test/1", seed: 1);
        new LevelPlayer(game, new GreedySkill(seed: 1)).Play(moves: 3);
        CountAllocatingFrames(game);

        limits.AtMost(RestFrames / 50, CountAllocatingFrames(game), $"of {RestFrames} frames at rest allocate, as hints and shines begin");

        Match3Manager.Instance.Board!.HintManager.Enabled = false;
        Scenes.FindFirst<ShineManager>()!.Enabled = false;
        CountAllocatingFrames(game);
        limits.AtMost(0, CountAllocatingFrames(game), "frames at rest allocate without hints and shines");
        Log.Output = logOutput;
    }

    static int CountAllocatingFrames(RunningGame game)
    {
        var count = 0;
        for (var frame = 0; frame < RestFrames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            count += GC.GetAllocatedBytesForCurrentThread() > before ? 1 : 0;
        }
        return count;
    }
}
