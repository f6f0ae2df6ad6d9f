using System.CommandLine;
using Engine;
using Stage.Bot;

namespace Stage.Journeys;

/// <summary>Plays one journey for each seed, one after the other, and reports how far each came.</summary>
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
        var command = new Command("journey", Description) { seeds, levels, log };
        command.SetAction(parsed =>
        {
            var output = parsed.InvocationConfiguration.Output;
            var faults = 0;
            foreach (var seed in parsed.GetValue(seeds) is { Length: > 0 } given ? given : [1])
                faults += Run(seed, parsed.GetValue(levels), output, parsed.GetValue(log));
            return faults > 0 ? 1 : 0;
        });
        return command;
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
