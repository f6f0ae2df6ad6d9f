using System.CommandLine;
using Stage.Bot;
using Stage.RandomLevels;

namespace Stage;

/// <summary>The command line of ./stage: playing a script, and the other tools as subcommands.</summary>
static class CommandLine
{
    internal static int Run(string[] arguments, TextWriter output, TextWriter errors)
    {
        var root = PlayCommand.Create();
        root.Add(BotCommand.Create());
        root.Add(WorkerProcess.CreateCommand());
        root.Add(LevelCheckCommand.Create());
        root.Add(RandomLevelsCommand.Create());
        root.Add(StoryCheckCommand.Create());
        root.Add(Reading.ReadCommand.Create());
        root.Add(Journeys.JourneyCommand.Create());
        root.Add(Bursts.BurstsCommand.Create());
        root.Add(PublishCommand.Create());
        return root.Parse(arguments).Invoke(new InvocationConfiguration { Output = output, Error = errors });
    }
}
