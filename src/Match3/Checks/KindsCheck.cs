using Engine;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Looks for kinds, colours, directions and amounts that nothing on the board could handle.</summary>
static class KindsCheck
{
    /// <summary>More than any goal, generator or rocket asks for.</summary>
    const int MaxCount = 1000;

    /// <summary>More goals, parts or areas than any level has, and few enough to compare each with the whole board.</summary>
    const int MaxEntries = 100;

    public static IEnumerable<LevelFinding> Run(LevelData level)
    {
        var board = new BoardView(level.Board!);
        foreach (var place in board.Places)
            foreach (var fault in FaultsOf(board[place]).Distinct())
                yield return new(LevelRule.Known, board.PlaceOf(place), fault);

        foreach (var border in board.Borders)
            if (!IsKnown(border))
                yield return new(LevelRule.Known, board.PlaceOf(new Vector2Int(border.X, border.Y)), "an edge object of an unknown kind or side");

        for (var i = 0; i < level.Targets!.Length; i++)
            if (!IsKnown(level.Targets[i]))
                yield return new(LevelRule.Known, LevelPlace.Goal(i), "an unknown kind, colour or amount");

        if (level.Targets.Length > MaxEntries || level.LevelParts?.Length > MaxEntries)
            yield return new(LevelRule.Known, LevelPlace.Level, $"there are more than {MaxEntries} goals or parts");
        if (!level.SpawnChances!.All(IsChance))
            yield return new(LevelRule.Known, LevelPlace.Level, $"a colour chance is not between 0 and {MaxCount}");
        if (!Enum.IsDefined(level.InitialRocketBoosterMode))
            yield return new(LevelRule.Known, LevelPlace.Level, "an unknown orientation for start rockets");
    }

    static IEnumerable<string> FaultsOf(CellData cell)
    {
        if (!Enum.IsDefined(cell.EligibleForBoosters))
            yield return "an unknown preference for boosters";
        if (cell.GravitationDirection.ToStep() == default)
            yield return "the gravity is not one of left, up, right and down";

        var rows = cell.CustomSpawnData?.Objects ?? [];
        if (!rows.All(row => IsChance(row.Chance)))
            yield return $"a chance of the spawner is not between 0 and {MaxCount}";

        var contents = rows.Select(row => row.ObjectData!);
        if (cell.Content is not null)
            contents = contents.Append(cell.Content);
        foreach (var fault in LayerFaults(cell).Concat(contents.SelectMany(FaultsOf)))
            yield return fault;
    }

    static IEnumerable<string> FaultsOf(BoardObjectData content)
    {
        var health = Library.MaxHealthOf(content.Type);
        if (health == 0)
            yield return $"there is no object of the kind {content.Type}";
        else if (content.Health < 1 || content.Health > health)
            yield return $"{content.Type} has a health of 1 to {health}, not {content.Health}";
        if (!IsColor(content.Color) || content.bigObjectParts?.All(IsColor) == false)
            yield return "an unknown colour";

        foreach (var fault in LayerFaults(content).Concat(FaultsOf(content.externalData)))
            yield return fault;
    }

    static IEnumerable<string> LayerFaults(ProtectableObjectData thing)
    {
        foreach (var layer in thing.Protections ?? [])
        {
            var health = Library.MaxHealthOf(layer.ProtectionType);
            if (health == 0)
                yield return $"there is no layer of the kind {layer.ProtectionType}";
            else if (layer.Health < 1 || layer.Health > health)
                yield return $"{layer.ProtectionType} has a health of 1 to {health}, not {layer.Health}";
            if (!IsColor(layer.Color))
                yield return "an unknown colour";
        }
    }

    static IEnumerable<string> FaultsOf(ExternalBoardObjectData? data) => data switch
    {
        GeneratorData generator => generator.Objects.SelectMany(FaultsOf),
        GiftData gift => gift.Objects!.Select(slot => slot.ToGeneratedBoardObjectData()).SelectMany(FaultsOf),
        ToyRocketData rocket when !IsColor(rocket.Color) || rocket.ObjectsCount is < 0 or > MaxCount
            || (rocket.RocketDirection & ~Direction.Everywhere) != 0 => ["an unknown colour, direction or amount for a toy rocket"],
        _ => [],
    };

    static IEnumerable<string> FaultsOf(GeneratedBoardObjectData slot) =>
        IsChance(slot.Chance) && slot.MinCount >= 0 && slot.MaxCount is >= 0 and <= MaxCount
            ? FaultsOf(slot.ObjectData!)
            : [$"a generator's chance or count is not between 0 and {MaxCount}"];

    static bool IsKnown(BorderObjectData border) => border switch
    {
        WallObjectData wall => Library.Blueprints?[wall.WallType] is not null && IsSide(wall.Direction),
        TeleportObjectData teleport => Library.Blueprints?[teleport.TeleportType] is not null && IsSide(teleport.Direction),
        _ => true,
    };

    static bool IsKnown(TargetData goal) => goal.TargetCount <= MaxCount && goal switch
    {
        ObjectTargetData objects => Library.MaxHealthOf(objects.ObjectType) > 0 && (objects.Color is null || IsColor(objects.Color.Value)),
        ArtifactTargetData artifacts => Library.Blueprints?[artifacts.ObjectType]?.IsArtifact == true,
        UnderTileTargetData hidden => hidden.PlacementAreas!.Count <= MaxEntries,
        HeartsTargetData hearts => hearts.HeartsList!.Sum(way => way.heartWayCoordinats!.Count) <= MaxCount,
        ProtectionTargetData layers => Library.MaxHealthOf(layers.ProtectionType) > 0 && layers.TargetMaxCount <= MaxCount,
        _ => true,
    };

    static bool IsSide(Direction direction) => direction.ToStep() != default;

    static bool IsColor(ObjectColor color) => Enum.IsDefined(color);

    static bool IsChance(float chance) => chance is >= 0 and <= MaxCount;
}
