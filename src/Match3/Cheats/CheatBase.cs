namespace Modules.Match3.Cheats;

/// <summary>Base of the cheats. A cheat checks its command, stores the operation that it chose, and then executes it.</summary>
public class CheatBase
{
    public const string ExtraCommandAll = "all";

    protected (Func<string, CheatProcessResults> Operation, string Parameter)? commandParametersPair;

    /// <summary>The word that chooses this cheat, in lower case.</summary>
    public virtual string CommandName => CheatKeysNames.None;

    /// <summary>The session while a level is loaded, otherwise null. Also null once the level is won: ending it again would count it twice.</summary>
    protected static Match3Manager? LiveSession =>
        Match3Manager.InstanceIfExist is { IsGameInProcess: true, State: not GameFlowState.LevelCompleted } session ? session : null;

    public virtual CheatProcessResults Process(string? command, List<string> parameters) => ExecuteCommands();

    protected virtual CheatProcessResults ExecuteCommands() =>
        commandParametersPair is var (operation, parameter) ? operation(parameter) : CheatProcessResults.SomethingGoneWrong;
}
