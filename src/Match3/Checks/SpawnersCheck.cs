using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Checks that every spawner feeds a cell of its own.</summary>
static class SpawnersCheck
{
    public static IEnumerable<LevelFinding> Run(LevelData level, BoardView board)
    {
        var fed = new Dictionary<Vector2Int, Vector2Int>();
        foreach (var spawner in board.Spawners)
        {
            if (FallCell(board, spawner) is not { } cell)
                yield return Fault(board, spawner, "there is no cell below");
            else if (!board.IsField(cell))
                yield return Fault(board, spawner, "it would feed another spawner");
            else if (!fed.TryAdd(cell, spawner))
                yield return Fault(board, spawner, $"{board.PlaceOf(cell)} is fed from {board.PlaceOf(fed[cell])} already");

            if (!board[spawner].IsActive)
                yield return Fault(board, spawner, "the cell is switched off");
            if (!CanDrop(level, board[spawner].CustomSpawnData))
                yield return Fault(board, spawner, "there is nothing to drop");
        }
    }

    static LevelFinding Fault(BoardView board, Vector2Int spawner, string text) => new(LevelRule.Spawners, board.PlaceOf(spawner), text);

    /// <summary>The first cell that is switched on along the way in which the spawner's objects fall.</summary>
    static Vector2Int? FallCell(BoardView board, Vector2Int spawner)
    {
        var step = board[spawner].GravitationDirection.ToStep();
        for (var place = spawner + step; board.Contains(place); place += step)
            if (board[place].IsActive)
                return place;
        return null;
    }

    /// <summary>A table without chances falls back on the level's.</summary>
    static bool CanDrop(LevelData level, SpawnData? table)
    {
        var rows = (table?.Objects ?? []).Where(row => row.HasChance).ToList();
        return rows.Count > 0
            ? rows.Exists(row => !row.IsProtectionOverlay)
            : level.SpawnChances!.Any(chance => chance > float.Epsilon);
    }
}
