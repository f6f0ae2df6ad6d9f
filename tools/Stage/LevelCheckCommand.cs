using System.CommandLine;
using Modules.Match3;
using Modules.Match3.Checks;
using Modules.Match3.Notation;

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
        var mistakes = files.SelectMany(MistakesIn).ToList();
        mistakes.ForEach(output.WriteLine);
        return mistakes.Count == 0 ? 0 : 1;
    }

    static IEnumerable<string> MistakesIn(string file)
    {
        try
        {
            if (Path.GetExtension(file) != LevelText.Extension)
                return LevelCheck.Run(LevelPacker.ReadFile(file)).Select(finding => $"{file}: {finding}");

            var text = LevelText.Read(File.ReadAllText(file));
            return LevelCheck.Run(text.Data).Select(finding => $"{file}{text.PositionOf(finding.Place)}: {finding}");
        }
        catch (NotationException fault)
        {
            return [$"{file}{fault.Position}: {fault.Message}"];
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            return [$"{file}: {fault.Message}"];
        }
    }
}
