using Engine;

namespace Stage.Bot;

/// <summary>Prints logs and faults as the plays come in, one line for each level, and the totals.</summary>
sealed class BotReport(TextWriter output)
{
    readonly List<PlayResult> all = [];
    int levelStart;

    internal List<LevelFigures> Levels { get; } = [];

    internal bool HasFaults => all.Exists(result => result.Fault is not null);

    /// <summary>The plays of one level and skill must come one after the other.</summary>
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
        Levels.Add(LevelFigures.Of(plays));
        output.WriteLine($"{result.Request.Level} {Counts(plays)} moves-left={Levels[^1].MedianMovesLeft?.ToString() ?? "-"}");
        if (result.Request.Moves is not null)
            output.WriteLine($"  moves to win {MovesNeeded(plays)}");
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

    /// <summary>The fewest moves with which each tenth of the plays is won; a dash where the moves given did not suffice.</summary>
    static string MovesNeeded(List<PlayResult> plays)
    {
        var needed = plays.Where(play => play.Outcome == Outcome.Won).Select(play => play.Moves).Order().ToList();
        var shares = Enumerable.Range(1, 9).Select(tenths => (Percent: tenths * 10, Wins: (plays.Count * tenths + 9) / 10));
        return string.Join(' ', shares.Select(share => $"{share.Percent}%={(share.Wins <= needed.Count ? needed[share.Wins - 1] : "-")}"));
    }
}
