using Engine;

namespace Stage.Bot;

/// <summary>Prints logs and faults as the plays come in, one line for each level, and the totals.</summary>
sealed class BotReport(TextWriter output)
{
    readonly List<PlayResult> all = [];
    int levelStart;

    internal bool HasFaults => all.Exists(result => result.Fault is not null);

    /// <summary>The plays of one level must come one after the other.</summary>
    internal void Add(PlayResult result, bool isLastOfLevel)
    {
        all.Add(result);
        output.Write(result.Log);
        if (result.Fault is { } fault)
            output.WriteLine($"FAULT {result.Request.Level} seed {result.Request.Seed} move {result.Moves}: {fault}");
        if (!isLastOfLevel)
            return;

        var plays = all[levelStart..];
        levelStart = all.Count;
        output.WriteLine($"{result.Request.Level} {Counts(plays)} moves-left={MedianMovesLeft(plays)}");
    }

    internal void WriteTotals(TimeSpan elapsed)
    {
        var gameSeconds = all.Sum(result => (double)result.Frames) * GameLoop.StepSeconds;
        var playSeconds = Math.Max(all.Sum(result => result.RealSeconds), double.Epsilon);
        output.WriteLine($"total {Counts(all)}");
        output.WriteLine($"{gameSeconds:F0} s of play in {elapsed.TotalSeconds:F1} s: {gameSeconds / elapsed.TotalSeconds:F0} times real time, "
            + $"{gameSeconds / playSeconds:F0} for each job");
    }

    static string Counts(List<PlayResult> plays)
    {
        return $"plays={plays.Count} won={Count(Outcome.Won)} lost={Count(Outcome.Lost)} faults={plays.Count(play => play.Fault is not null)}";

        int Count(Outcome outcome) => plays.Count(play => play.Outcome == outcome);
    }

    /// <summary>Over the wins alone; a dash without any.</summary>
    static string MedianMovesLeft(List<PlayResult> plays)
    {
        var movesLeft = plays.Where(play => play.Outcome == Outcome.Won).Select(play => play.MovesLeft).Order().ToList();
        return movesLeft.Count == 0 ? "-" : $"{(movesLeft[(movesLeft.Count - 1) / 2] + movesLeft[movesLeft.Count / 2]) / 2.0}";
    }
}
