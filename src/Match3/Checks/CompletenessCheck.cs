using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Looks for missing records and lists of the wrong length; the other checks assume that it has passed.</summary>
static class CompletenessCheck
{
    /// <summary>More cells a side than any board has, and few enough to build without a pause.</summary>
    const int MaxSide = 100;

    public static IEnumerable<LevelFinding> Run(LevelData level)
    {
        if (level.Targets is null || level.Targets.Contains(null!))
            yield return Missing(LevelPlace.Level, "goals are missing");
        if (level.SpawnChances?.Length != ColorModule.TotalColors)
            yield return Missing(LevelPlace.Level, $"there must be {ColorModule.TotalColors} colour chances");
        if (level.LevelParts?.Contains(null!) == true)
            yield return Missing(LevelPlace.Level, "a part is missing");

        if (level.Board is not { Cells: { } cells } board)
        {
            yield return Missing(LevelPlace.Level, "there is no board");
            yield break;
        }

        var width = board.Width;
        var height = board.Height;
        if (width is < 1 or > MaxSide || height is < 1 or > MaxSide || cells.Length != width * height)
        {
            yield return Missing(LevelPlace.Level, $"{cells.Length} cells do not fit a board of {width} x {height}");
            yield break;
        }

        if (!IsGrid(board.HorizontalCellObjectDatas, width + 1, height) || !IsGrid(board.VerticalCellObjectDatas, width, height + 1))
            yield return Missing(LevelPlace.Level, "the edge grids do not have the size of the board");

        for (var i = 0; i < cells.Length; i++)
            if (cells[i] is not { } cell || !IsComplete(cell))
                yield return Missing(LevelPlace.Cell(new Vector2Int(i % width, i / width), width), "a record is missing");

        for (var i = 0; i < level.Targets?.Length; i++)
            if (!IsComplete(level.Targets[i]))
                yield return Missing(LevelPlace.Goal(i), "a record is missing");
    }

    static LevelFinding Missing(LevelPlace place, string text) => new(LevelRule.Complete, place, text);

    static bool IsGrid(Array? edges, int columns, int rows) =>
        edges is null || edges.GetLength(0) == columns && edges.GetLength(1) == rows;

    static bool IsComplete(CellData cell) =>
        HasLayers(cell)
            && (cell.Content is null || IsComplete(cell.Content))
            && (cell.CustomSpawnData?.Objects ?? []).All(row => row?.ObjectData is not null && IsComplete(row.ObjectData));

    static bool IsComplete(BoardObjectData content) => HasLayers(content) && content.externalData switch
    {
        GeneratorData generator => generator.Objects?.All(slot => slot?.ObjectData is not null && IsComplete(slot.ObjectData)) == true,
        GiftData gift => gift.Objects?.All(slot => slot?.ObjectData is not null && IsComplete(slot.ObjectData)) == true,
        _ => true,
    };

    static bool HasLayers(ProtectableObjectData thing) => thing.Protections?.Contains(null!) != true;

    static bool IsComplete(TargetData goal) => goal switch
    {
        HeartsTargetData hearts => hearts.HeartsList?.All(way => way?.heartWayCoordinats is not null) == true,
        UnderTileTargetData hidden => hidden.PlacementAreas is not null,
        _ => true,
    };
}
