namespace Modules.Match3.Cheats;

/// <summary>The words that tell a cheat what to do.</summary>
public static class CheatCommandsNames
{
    public const string Empty = "";
    public const string Add = "add";
    public const string Remove = "remove";
    public const string Finish = "finish";
    public const string Reset = "reset";
    public const string Win = "win";
    public const string Lose = "lose";
    public const string Set = "set";
    public const string Run = "run";

    public static List<string> AllCommands => [Add, Remove, Finish, Reset, Win, Lose, Set, Run];
}
