using Modules.Match3;
using Modules.Match3.Checks;

namespace Stage;

/// <summary>Checks level files, sources or packed ones, and prints one line for each mistake.</summary>
static class LevelCheckCommand
{
    public static int Run(string[] files)
    {
        if (files.Length == 0)
        {
            Console.Error.WriteLine("Name the level files to check.");
            return 1;
        }

        Match3Assets.Register();
        var mistakes = files.SelectMany(file => MistakesIn(file).Select(mistake => $"{file}: {mistake}")).ToList();
        mistakes.ForEach(Console.WriteLine);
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
