namespace Modules.Match3.Cheats;

/// <summary>The answer to a cheat's command line.</summary>
public enum CheatProcessResults
{
    /// <summary>The line names no cheat.</summary>
    None = 0,
    Ok = 1,

    /// <summary>The command is valid, but can't be carried out now.</summary>
    SomethingGoneWrong = 2,
    WrongCommandCount = 3,
    WrongParametersCount = 4,
    CannotParseParameter = 5,
    WrongNumberSign = 6,
    UnknownCommand = 7,
}
