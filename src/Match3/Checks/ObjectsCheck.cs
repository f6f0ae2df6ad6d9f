using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Checks the objects on the board, those that spawners drop, and the layers on them.</summary>
static class ObjectsCheck
{
    /// <summary>The parts that the picture of a box has room for.</summary>
    const int MaxParts = 4;

    public static IEnumerable<LevelFinding> Run(BoardView board)
    {
        foreach (var place in board.Places)
        {
            var cell = board[place];
            var dropped = (cell.CustomSpawnData?.Objects ?? []).Select(row => row.ObjectData!);
            var contents = cell.Content is null ? dropped : dropped.Prepend(cell.Content);

            foreach (var fault in LayerFaults(cell, AppliableFor.Cells).Concat(contents.SelectMany(FaultsOf)).Distinct())
                yield return new(fault.rule, board.PlaceOf(place), fault.text);
            if (cell.Content is not null && !board.IsField(place))
                yield return new(LevelRule.BigObjects, board.PlaceOf(place), $"{cell.Content.Type} lies beside the field");
        }

        foreach (var finding in FindOverlaps(board))
            yield return finding;
    }

    static IEnumerable<(LevelRule rule, string text)> FaultsOf(BoardObjectData content)
    {
        var hasLayers = content.Protections is { Count: > 0 };
        if (!hasLayers && !Library.Blueprints![content.Type]!.CanExistWithoutProtection)
            yield return (LevelRule.Layers, $"{content.Type} is nothing without a layer");
        if (content.Type == ObjectType.Diamond && content.Protections?.Exists(layer => layer.ProtectionType == ProtectionType.Safe) != true)
            yield return (LevelRule.Layers, "a diamond lies in a safe");
        if (content.bigObjectParts?.Count > MaxParts)
            yield return (LevelRule.BigObjects, $"{content.Type} has at most {MaxParts} parts");
        if (content.Type == ObjectType.ToyRocket && !IsReady(content.externalData as ToyRocketData))
            yield return (LevelRule.ToyRockets, "a toy rocket needs a colour, one direction and a number of pieces");
        if (content.externalData is GeneratorData generator && !CanMake(generator))
            yield return (LevelRule.Generators, $"{content.Type} holds slots that it cannot fill");
        if (content.externalData is GiftData gift && !CanMake(gift.ObjectsCount, gift.Objects!.Select(slot => slot.ToGeneratedBoardObjectData())))
            yield return (LevelRule.Generators, $"{content.Type} holds slots that it cannot fill");

        foreach (var fault in LayerFaults(content, AppliableFor.BoardObjects))
            yield return fault;
    }

    static IEnumerable<(LevelRule rule, string text)> LayerFaults(ProtectableObjectData thing, AppliableFor place)
    {
        var layers = (thing.Protections ?? []).ConvertAll(layer => layer.ProtectionType);
        foreach (var layer in layers.Where(layer => !Library.Blueprints![layer]!.AppliableFor.HasFlag(place)))
            yield return (LevelRule.Layers, place == AppliableFor.Cells ? $"{layer} lies on objects" : $"{layer} lies on cells");
        foreach (var layer in layers.GroupBy(layer => layer).Where(same => same.Count() > 1))
            yield return (LevelRule.Layers, $"there is more than one {layer.Key}");
    }

    static bool IsReady(ToyRocketData? rocket) =>
        rocket is not null && rocket.Color != ObjectColor.None && rocket.ObjectsCount > 0 && rocket.RocketDirection.ToStep() != default;

    static bool CanMake(GeneratorData generator) => CanMake(generator.UsedSlotsCount, generator.Objects);

    static bool CanMake(int usedSlots, IEnumerable<GeneratedBoardObjectData> slots) =>
        usedSlots >= 1 && usedSlots <= slots.Count() && slots.All(slot => slot.MinCount <= slot.MaxCount && slot.MaxCount > 0)
            && slots.Sum(slot => slot.Chance) > 0;

    static IEnumerable<LevelFinding> FindOverlaps(BoardView board)
    {
        var taken = new HashSet<Vector2Int>(board.Contents.Select(thing => thing.place));
        foreach (var (place, content) in board.Contents)
            foreach (var covered in CoveredCells(place, content).Skip(1))
                if (!board.IsField(covered) || !taken.Add(covered))
                    yield return new(LevelRule.BigObjects, board.PlaceOf(place), $"{content.Type} has no room at {board.PlaceOf(covered)}");
    }

    static IEnumerable<Vector2Int> CoveredCells(Vector2Int place, BoardObjectData content)
    {
        var direction = (content.externalData as ToyRocketData)?.RocketDirection ?? Direction.Down;
        return Library.Blueprints![content.Type]!.BigObjectSettings?.CellsFrom(place, direction) ?? [];
    }
}
