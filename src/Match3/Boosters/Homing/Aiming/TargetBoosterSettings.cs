using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>What homing rockets aim at.</summary>
public sealed class TargetBoosterSettings
{
    /// <summary>The priority levels, highest first.</summary>
    public List<PriorityElement> ObjectPriorities { get; init; } = [];

    /// <summary>Special rules for some kinds of objects; the first that applies wins.</summary>
    public List<TargetAimCondition> AimsBehaviours { get; init; } = [];

    /// <summary>The first that suits a cell gives its weight in the draw; other cells weigh 1.</summary>
    public List<CustomTargetAimWeight> CustomTargetAimWeights { get; init; } = [];

    /// <summary>Goals and the tiles over them first, then what spreads, what blocks, floors, plain pieces, and last anything at all.</summary>
    internal static TargetBoosterSettings Default() => new()
    {
        ObjectPriorities =
        [
            Level(new BoardObjectInfo(ObjectType.None, ProtectionType.None, IsObjectEmpty: true, IsTarget: true)),
            Level(Layer(ProtectionType.Tile) with { IsUnderTileObject = true }),
            Level(Layer(ProtectionType.Web), Layer(ProtectionType.Oil), Kind(ObjectType.Mirror)),
            Level(
                Layer(ProtectionType.TarvoCrate), Layer(ProtectionType.Crate), Layer(ProtectionType.Ice), Layer(ProtectionType.Chains),
                Layer(ProtectionType.Safe), Kind(ObjectType.Pillow), Kind(ObjectType.Shaving), Kind(ObjectType.Gnome), Kind(ObjectType.Candle),
                Kind(ObjectType.Gift), Kind(ObjectType.Lamp), Kind(ObjectType.DrawingsBox), Kind(ObjectType.PaintsBox)),
            Level(Layer(ProtectionType.Tile), Layer(ProtectionType.Grass)),
            Level(Kind(ObjectType.Object)),
            Level(Kind(ObjectType.None)),
        ],
        AimsBehaviours = [new TargetAimArtifactCondition(), new TargetAimCandleCondition(), new TargetAimCookieCondition()],
        CustomTargetAimWeights = [new CookieCustomTargetAimWeight()],
    };

    static PriorityElement Level(params List<BoardObjectInfo> entries) => new() { ObjectPriorities = entries };

    static BoardObjectInfo Kind(ObjectType type) => new(type, ProtectionType.None);

    static BoardObjectInfo Layer(ProtectionType type) => new(ObjectType.None, type, IsObjectEmpty: true, IsProtectionNecessary: true);
}
