using System.CommandLine;
using Engine;
using Stage.Bot;
using Stage.Journeys;

namespace Stage.Bursts;

/// <summary>Lets an impatient player touch quickly in chosen parts of the game, and reports what that breaks.</summary>
static class BurstsCommand
{
    const string Description = """
        Plays bursts of two to five quick touches on what is there, has just closed or is about to open, and checks after each that the
        game answers, that every popup can be left, and that purchases, answers, moves, tools and boosters count once and have their
        effect. Prints one line a play. Exits with 1 on any fault; the same place and seed repeat it.
        """;

    /// <summary>Mean seconds between two bursts, in which she plays on.</summary>
    const float MeanInterval = 3;

    /// <summary>Starting a process takes about as long as three plays.</summary>
    const int SeedsInAProcess = 10;

    internal static Command Create()
    {
        var places = new Argument<string[]>("places")
        {
            Description = $"Levels such as Main/12, stories by name, \"{Stretch.Shops}\"; without any, each seed has its own of all these",
            Arity = ArgumentArity.ZeroOrMore,
        };
        var seeds = BotCommand.CreateSeedsOption();
        var count = new Option<int>("--count") { Description = "The bursts of one play", DefaultValueFactory = _ => 10 };
        var log = new Option<bool>("--log") { Description = "Prints every touch, with the game time at which it began" };
        var jobs = BotCommand.CreateJobsOption();
        var command = new Command("bursts", Description) { places, seeds, count, log, jobs };
        command.SetAction(parsed =>
        {
            var output = parsed.InvocationConfiguration.Output;
            var bursts = parsed.GetValue(count);
            var isLogged = parsed.GetValue(log);
            var chosenSeeds = parsed.GetValue(seeds) is { Length: > 0 } given ? given : [1];
            var named = parsed.GetValue(places) ?? [];
            var runs = chosenSeeds.Chunk(SeedsInAProcess).Select(seeds => $"--seeds={seeds[0]}..{seeds[^1]}").ToList();
            var faults = JourneyCommand.RunAll(runs, parsed.GetValue(jobs), output,
                run => ["bursts", .. named, run, $"--count={bursts}", $"--log={isLogged}", "--jobs=1"],
                () => PlacesFor(named, chosenSeeds).Sum(play => Run(play.Place, play.Seed, bursts, output, isLogged)));
            return faults > 0 ? 1 : 0;
        });
        return command;
    }

    static IEnumerable<(string Place, int Seed)> PlacesFor(string[] named, int[] seeds) => named.Length > 0
        ? from place in named from seed in seeds select (place, seed)
        : from seed in seeds select (Stretch.DrawPlace(seed), seed);

    /// <summary>Gives the number of faults. A play ends at its first one.</summary>
    static int Run(string place, int seed, int bursts, TextWriter output, bool isLogged)
    {
        var gameOutput = Log.Output;
        Log.Output = TextWriter.Null;
        try
        {
            using var game = new RunningGame(new PlayOptions(), renderer: null);
            var result = new Journey(game, seed, isLogged ? output : null, MeanInterval).PlayBursts(new Stretch(place), bursts);
            var faults = result.Fault is null ? 0 : 1;
            output.WriteLine($"{place} seed={seed} bursts={result.Bursts} faults={faults}");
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
