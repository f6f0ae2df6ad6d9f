using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>
/// Finds what is wrong with a level before anybody plays it. Only a finding that <see cref="LevelFinding.IsFatal"/> keeps it
/// from being played.
/// </summary>
public static class LevelCheck
{
    public static List<LevelFinding> Run(LevelData level)
    {
        var invalid = FindInvalidData(level);
        return invalid.Count > 0 ? invalid : [.. FindMistakes(level)];
    }

    /// <summary>Missing records and unknown values, which the other checks cannot cope with.</summary>
    static List<LevelFinding> FindInvalidData(LevelData level)
    {
        var missing = CompletenessCheck.Run(level).ToList();
        return missing.Count > 0 ? missing : [.. KindsCheck.Run(level)];
    }

    static IEnumerable<LevelFinding> FindMistakes(LevelData level)
    {
        var board = new BoardView(level.Board!);
        var parts = new PartsView(level, board);
        var maxSameColorChance = ColorMix.MaxSameColorChance(board, parts);
        return
        [
            .. RulesCheck.Run(level, maxSameColorChance),
            .. PartsCheck.Run(level, board, parts),
            .. RoomCheck.Run(level, board, parts),
            .. GravityCheck.Run(board),
            .. EdgesCheck.Run(board),
            .. SpawnersCheck.Run(level, board, maxSameColorChance),
            .. ObjectsCheck.Run(board),
            .. GoalsCheck.Run(level, board, parts),
        ];
    }
}
