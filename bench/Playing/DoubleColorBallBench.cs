using System.Diagnostics;
using Engine;
using Modules.Match3;
using Modules.Match3.Notation;
using Quenlith.Match3;
using Stage;

namespace Bench.Playing;

/// <summary>Checks that the game's biggest blast, on a full board, takes only a small part of each frame.</summary>
static class DoubleColorBallBench
{
    const int Rounds = 40;

    /// <summary>The merge, the wave, and the refill of the whole board.</summary>
    const int Steps = 240;

    const int Side = 9;

    internal static void Run(Limits limits)
    {
        var logOutput = Log.Output;
        Log.Output = TextWriter.Null;
        using var game = new RunningGame(new PlayOptions(), renderer: null);
        game.Start();

        // Every round plays the same steps. Other programs and the cold first rounds only ever add to a step's time.
        var best = Enumerable.Repeat(double.MaxValue, Steps).ToArray();
        var survivors = 0;
        for (var round = 0; round < Rounds; round++)
            survivors += PlayRound(game, best);

        Log.Output = logOutput;
        limits.AtMost(0, survivors, "pieces that the wave has missed");
        limits.AtMost(1000 * GameLoop.StepSeconds / 4, best.Max(), $"ms in the heaviest step (number {Array.IndexOf(best, best.Max())})");
    }

    /// <summary>Returns how many of the pieces are left.</summary>
    static int PlayRound(RunningGame game, double[] best)
    {
        DirectLevel.Open(LevelText.Read(LevelSource()).Data, seed: 1);
        StepUntil(game, () => DirectLevel.IsPlayable && Match3Manager.Instance.Board!.IsAtRest);
        var board = Match3Manager.Instance.Board!;
        var firstIds = PieceIds(board).ToHashSet();

        board.TryMatch(new Vector2Int(Side / 2, Side / 2), Direction.Right);
        for (var step = 0; step < Steps; step++)
        {
            var start = Stopwatch.GetTimestamp();
            game.Step();
            best[step] = Math.Min(best[step], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        var survivors = PieceIds(board).Count(firstIds.Contains);
        DirectLevel.Leave();
        StepUntil(game, () => DirectLevel.IsClosed);
        return survivors;
    }

    static IEnumerable<int> PieceIds(Board board) => board.Cells().ToList().Where(cell => cell.IsSuitableForMatch).Select(cell => cell.Content!.Id);

    static string LevelSource() => """
        moves 20
        colours yellow green red blue violet
        goal 200 red

        map
          + + + + + + + + +
          . . . . . . . . .
          . . . . . . . . .
          . . . . . . . . .
          . . . . . . . . .
          . . . . c c . . .
          . . . . . . . . .
          . . . . . . . . .
          . . . . . . . . .
          . . . . . . . . .

        legend
          c = colour-ball
        """;

    static void StepUntil(RunningGame game, Func<bool> condition)
    {
        while (!condition())
            game.Step();
    }
}
