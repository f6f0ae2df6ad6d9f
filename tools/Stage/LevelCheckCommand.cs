using System.CommandLine;
using Modules.Match3;
using Modules.Match3.Checks;

namespace Stage;

/// <summary>Checks level files, sources or packed ones, and prints one line for each mistake.</summary>
static class LevelCheckCommand
{
    internal static Command Create()
    {
        var files = new Argument<string[]>("files") { Description = "Level files, sources or packed ones", Arity = ArgumentArity.OneOrMore };
        var command = new Command("level-check", "Checks level files and prints one line for each mistake") { files };
        command.SetAction(parsed => Run(parsed.GetRequiredValue(files), parsed.InvocationConfiguration.Output));
        return command;
    }

    static int Run(string[] files, TextWriter output)
    {
        Match3Assets.Register();
        var mistakes = files.SelectMany(file => MistakesIn(file).Select(mistake => $"{file}: {mistake}")).ToList();
        mistakes.ForEach(output.WriteLine);
        return mistakes.Count == 0 ? 0 : 1;
    }

    static IEnumerable<string> MistakesIn(string file)
    {
        try
        {
            return LevelCheck.Run(LevelPacker.Unpack(File.ReadAllBytes(file))).Select(finding => finding.ToString());
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            return [fault.Message];
        }
    }
}
