using System.Collections.Concurrent;
using System.CommandLine;
using System.Diagnostics;
using Engine;
using Stage.Bot;

namespace Stage.Journeys;

/// <summary>Plays one journey for each seed, and reports how far each came.</summary>
static class JourneyCommand
{
    const string Description = """
        Plays the game by touches from an empty profile to the end of all stories and levels, with random interruptions.
        Prints one line a seed. Exits with 1 on a logged error, a dead end, a wrong balance or growing memory.
        """;

    internal static Command Create()
    {
        var seeds = BotCommand.CreateSeedsOption();
        var levels = new Option<int?>("--levels") { Description = "Stops when so many levels are won", HelpName = "N" };
        var log = new Option<bool>("--log") { Description = "Prints every action, with the game time at which it began" };
        var jobs = BotCommand.CreateJobsOption();
        var command = new Command("journey", Description) { seeds, levels, log, jobs };
        command.SetAction(parsed =>
        {
            var output = parsed.InvocationConfiguration.Output;
            var lastLevel = parsed.GetValue(levels);
            var isLogged = parsed.GetValue(log);
            var chosen = parsed.GetValue(seeds) is { Length: > 0 } given ? given : [1];
            var faults = chosen.Length > 1 && parsed.GetValue(jobs) > 1
                ? RunSideBySide(chosen, parsed.GetValue(jobs), output, seed => RunInProcess(seed, lastLevel, isLogged))
                : chosen.Sum(seed => Run(seed, lastLevel, output, isLogged));
            return faults > 0 ? 1 : 0;
        });
        return command;
    }

    /// <summary>Prints each journey's report when it ends, and returns the number of faults.</summary>
    static int RunSideBySide(int[] seeds, int jobs, TextWriter output, Func<int, (string Report, bool HasPassed)> run)
    {
        var faults = 0;
        var oneByOne = Partitioner.Create(seeds, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(oneByOne, new ParallelOptions { MaxDegreeOfParallelism = jobs }, seed =>
        {
            var (report, hasPassed) = run(seed);
            lock (output)
            {
                output.Write(report);
                faults += hasPassed ? 0 : 1;
            }
        });
        return faults;
    }

    /// <summary>A process can hold only one game, since the game's state is static.</summary>
    static (string Report, bool HasPassed) RunInProcess(int seed, int? lastLevel, bool isLogged)
    {
        string[] arguments =
        [
            typeof(JourneyCommand).Assembly.Location, "journey", $"--seeds={seed}", $"--log={isLogged}",
            .. lastLevel is null ? (string[])[] : [$"--levels={lastLevel}"],
        ];
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        var report = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode is not (0 or 1))
            report += $"seed={seed}: the game's process crashed with exit code {process.ExitCode}{Environment.NewLine}";
        return (report, process.ExitCode == 0);
    }

    /// <summary>Gives the number of faults. A journey ends at its first one.</summary>
    static int Run(int seed, int? lastLevel, TextWriter output, bool isLogged)
    {
        var gameOutput = Log.Output;
        Log.Output = TextWriter.Null;
        try
        {
            using var game = new RunningGame(new PlayOptions(), renderer: null);
            var result = new Journey(game, seed, isLogged ? output : null).Play(lastLevel);
            var faults = result.Fault is null ? 0 : 1;
            output.WriteLine($"seed={seed} stories={result.Stories} levels={result.Levels} faults={faults}");
            if (result.Fault is not null)
                output.WriteLine($"  fault: {result.Fault}");
            return faults;
        }
        finally
        {
            Log.Output = gameOutput;
        }
    }
}
