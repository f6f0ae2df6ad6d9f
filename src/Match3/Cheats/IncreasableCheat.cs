namespace Modules.Match3.Cheats;

/// <summary>A cheat on a number: "add N", "remove N", "set N" and "reset".</summary>
public abstract class IncreasableCheat : CheatBase
{
    public override CheatProcessResults Process(string? command, List<string> parameters)
    {
        commandParametersPair = null;
        if (command is null)
            return CheatProcessResults.WrongCommandCount;
        if (OperationOf(command) is not { } operation)
            return CheatProcessResults.UnknownCommand;
        if (parameters.Count != (command == CheatCommandsNames.Reset ? 0 : 1))
            return CheatProcessResults.WrongParametersCount;

        commandParametersPair = (operation, parameters.FirstOrDefault(""));
        return base.Process(command, parameters);
    }

    protected abstract CheatProcessResults Add(string value);

    protected abstract CheatProcessResults Remove(string value);

    protected abstract CheatProcessResults Reset(string value);

    protected abstract CheatProcessResults Set(string value);

    Func<string, CheatProcessResults>? OperationOf(string command) => command switch
    {
        CheatCommandsNames.Add => Add,
        CheatCommandsNames.Remove => Remove,
        CheatCommandsNames.Reset => Reset,
        CheatCommandsNames.Set => Set,
        _ => null,
    };
}
