using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>
/// Finds what is wrong with a level before anybody plays it. A level that is not sound cannot be built at all;
/// one that is, but has findings, can be built, though it may not play as meant or cannot be won.
/// </summary>
public static class LevelCheck
{
    public static List<LevelFinding> Run(LevelData level)
    {
        var damage = FindDamage(level);
        return damage.Count > 0 ? damage : [.. FindMistakes(level)];
    }

    /// <summary>What keeps a board from being built.</summary>
    public static List<LevelFinding> FindDamage(LevelData level)
    {
        var missing = CompletenessCheck.Run(level).ToList();
        return missing.Count > 0 ? missing : [.. KindsCheck.Run(level)];
    }

    static IEnumerable<LevelFinding> FindMistakes(LevelData level)
    {
        var board = new BoardView(level.Board!);
        return
        [
            .. RulesCheck.Run(level),
            .. PartsCheck.Run(level, board),
            .. EdgesCheck.Run(board),
            .. SpawnersCheck.Run(level, board),
            .. ObjectsCheck.Run(board),
            .. GoalsCheck.Run(level, board),
        ];
    }
}
