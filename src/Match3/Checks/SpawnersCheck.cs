using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Checks that every spawner feeds a cell of its own, with things that fall and in enough colours.</summary>
static class SpawnersCheck
{
    static readonly Vector2Int[] sides = [Vector2Int.Left, Vector2Int.Up, Vector2Int.Right, Vector2Int.Down];

    public static IEnumerable<LevelFinding> Run(LevelData level, BoardView board, float mostAlike)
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
            foreach (var fault in TableFaults(board[spawner].CustomSpawnData))
                yield return Fault(board, spawner, fault);
        }

        foreach (var finding in CheckColors(level, board, fed, mostAlike))
            yield return finding;
    }

    static IEnumerable<string> TableFaults(SpawnData? table)
    {
        var rows = (table?.Objects ?? []).Where(row => row.HasChance).ToList();
        if (rows.Exists(row => row.IsProtectionOverlay) && !table!.IsDefaultData && rows.TrueForAll(row => row.IsProtectionOverlay || row.IsArtifact))
            return ["there is nothing to drop"];
        if (table?.Objects?.Count(row => row.IsArtifact) > 1)
            return ["one row marks a spawner for artifacts; those of further rows would never leave the board"];
        return rows.Select(MadeObjectsCheck.FaultOf).OfType<string>().Distinct();
    }

    /// <summary>A spawner with a table of its own is compared with itself, and with those that feed the cells beside its own.</summary>
    static IEnumerable<LevelFinding> CheckColors(LevelData level, BoardView board, Dictionary<Vector2Int, Vector2Int> spawnerByFedCell, float mostAlike)
    {
        foreach (var (cell, spawner) in spawnerByFedCell.Where(fed => !board[fed.Value].CustomSpawnData.IsNullOrEmpty()))
        {
            var mix = MixOf(spawner);
            var neighbors = sides.Select(side => cell + side).Where(spawnerByFedCell.ContainsKey).Select(beside => spawnerByFedCell[beside]);
            if (mix.ChanceOfSameAs(mix) > ColorMix.MostAlikeInOneColumn)
                yield return new(LevelRule.Colors, board.PlaceOf(spawner), "nearly all that it drops has one colour, so its matches would never end");
            else if (neighbors.Where(other => mix.ChanceOfSameAs(MixOf(other)) > mostAlike).ToList() is [var alike, ..])
                yield return new(LevelRule.Colors, board.PlaceOf(spawner), $"it and {board.PlaceOf(alike)} drop too few colours between them");
        }

        ColorMix MixOf(Vector2Int spawner) => ColorMix.Of(level, board[spawner].CustomSpawnData);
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
}
