using Engine;
using Modules.Match3.Checks;
using Modules.Match3.Data;

namespace Modules.Match3.Notation;

/// <summary>Reads "goal COUNT WHAT", where the count may be "all": as many as the board holds at the start.</summary>
static class GoalReader
{
    internal static TargetData Read(Block block, BoardData board)
    {
        var words = block.Head;
        ushort? count = words.TryTake("all") ? null : words.TakeNumber();
        if (words.TryTake("hidden"))
            return new UnderTileTargetData(count ?? (ushort)block.Body.Count, block.Body.ConvertAll(ReadArea));
        if (words.TryTake(Vocabulary.Layers) is { } layer)
            return ReadLayerGoal(words, layer, count, board);

        var color = words.TryTake(Vocabulary.Colors);
        var type = words.TryTake(Vocabulary.Objects)
            ?? (color is null ? throw words.Error("a colour, a kind of object, a layer or 'hidden'") : ObjectType.Object);
        var wanted = count ?? CountObjects(board, type, color);
        return type switch
        {
            ObjectType.Artifact or ObjectType.BigArtifact => ReadArtifactGoal(words, type, wanted),
            ObjectType.Cookie => new HeartsTargetData(block.Body.ConvertAll(ReadWay), wanted),
            _ => new ObjectTargetData(type, color, wanted),
        };
    }

    /// <summary>With "spread" so many new layers are to be laid; "all" is then every field that has none yet.</summary>
    static ProtectionTargetData ReadLayerGoal(WordReader words, ProtectionType layer, ushort? count, BoardData board)
    {
        bool IsCovered(CellData cell) => Has(cell, layer) || Has(cell.Content, layer);

        if (!words.TryTake("spread"))
            return new ProtectionTargetData(layer, isIncreasable: false, neededCount: 0, count ?? Count(board, IsCovered));

        var needed = count ?? Count(board, cell => cell.IsActive && !cell.HaveSpawner && !IsCovered(cell));
        return new ProtectionTargetData(layer, isIncreasable: true, needed, count: 0);
    }

    static ArtifactTargetData ReadArtifactGoal(WordReader words, ObjectType type, ushort count)
    {
        var atOnce = words.TryTakeNumberAfter("at-once") ?? 1;
        var delay = words.TryTakeNumberAfter("delay") ?? 0;
        return new ArtifactTargetData(type, count, atOnce, delay, words.TryTake("overdraft"));
    }

    /// <summary>"way X,Y X,Y ...": its start, its corners and its end.</summary>
    static HeartsInfo ReadWay(WordReader words)
    {
        words.Expect("way");
        List<Vector2Int> way = [words.TakeCell()];
        while (!words.IsAtEnd)
            way.Add(words.TakeCell());
        return new HeartsInfo(way);
    }

    /// <summary>"2x2 in X,Y to X,Y": the size of a hidden thing, and the cells among which it is laid.</summary>
    static UnderTileObjectPlacementArea ReadArea(WordReader words)
    {
        var size = words.TakePair("x", "a size, such as 2x2");
        words.Expect("in");
        var from = words.TakeCell();
        words.Expect("to");
        var to = words.TakeCell();
        return new() { objectSize = size, leftBorder = from.x, bottomBorder = from.y, rightBorder = to.x, topBorder = to.y };
    }

    /// <summary>A box counts once for each of its parts, as it does in play.</summary>
    static ushort CountObjects(BoardData board, ObjectType type, ObjectColor? color) =>
        (ushort)board.Cells!.Select(cell => cell.Content)
            .Where(content => content?.Type == type && (color is null || content.Color == color))
            .Sum(content => type is ObjectType.DrawingsBox or ObjectType.PaintsBox ? Supply.CountParts(content!) : 1);

    static ushort Count(BoardData board, Func<CellData, bool> matches) => (ushort)board.Cells!.Count(matches);

    static bool Has(ProtectableObjectData? holder, ProtectionType layer) => holder?.Protections?.Exists(each => each.ProtectionType == layer) == true;
}
