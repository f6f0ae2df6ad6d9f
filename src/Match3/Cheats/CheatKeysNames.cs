namespace Modules.Match3.Cheats;

/// <summary>The words that choose a cheat.</summary>
public static class CheatKeysNames
{
    public const string Empty = "";
    public const string None = "None";
    public const string Moves = "moves";
    public const string Level = "level";
}
