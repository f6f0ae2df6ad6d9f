using System.Text.RegularExpressions;

namespace Modules.Match3.Cheats;

/// <summary>Executes lines such as "moves add 5" or "win level" on the running level. Failures are returned as results, not thrown.</summary>
public sealed class CheatProcessor
{
    /// <summary>How many leading words are searched for the command and for the cheat.</summary>
    public const int CheatsKeysAndCommandsRange = 2;

    readonly List<CheatBase> cheats = [new MoveCheat(), new LevelCheat()];

    public void AddCheat(CheatBase cheat) => cheats.Add(cheat);

    public CheatProcessResults ProcessCheat(string cheatCommand)
    {
        var words = ParseCheatCommand(cheatCommand);
        var command = GetCommand(words, CheatsKeysAndCommandsRange, out var commandIndex);
        if (command is not null)
            words.RemoveAt(commandIndex);

        if (GetCheat(words, CheatsKeysAndCommandsRange, out var cheatIndex) is not { } cheat)
            return CheatProcessResults.None;

        words.RemoveAt(cheatIndex);
        return cheat.Process(command, words);
    }

    static List<string> ParseCheatCommand(string cheatCommand) => [.. Regex.Replace(cheatCommand.Trim(), @"\s{2,}", " ").Split(' ')];

    static string? GetCommand(List<string> words, int searchRange, out int index) =>
        FindInLeadingWords(words, searchRange, static word => CheatCommandsNames.AllCommands.Find(command => command == word), out index);

    static T? FindInLeadingWords<T>(List<string> words, int searchRange, Func<string, T?> lookUp, out int index) where T : class
    {
        for (index = 0; index < Math.Min(searchRange, words.Count); index++)
            if (lookUp(words[index].ToLowerInvariant()) is { } found)
                return found;

        index = -1;
        return null;
    }

    CheatBase? GetCheat(List<string> words, int searchRange, out int index) =>
        FindInLeadingWords(words, searchRange, word => cheats.Find(cheat => cheat.CommandName == word), out index);
}
