using Engine;
using Engine.Drawing;

namespace Modules.Match3.Blueprints;

/// <summary>The blueprints of every kind of object, layer and border. One asset, shared by all boards.</summary>
public sealed class Library : Asset
{
    public const string AssetName = "ObjectsLibrary";

    static readonly Static<Library?> instance = new(() => null);

    public Dictionary<ObjectType, ObjectBlueprint> objects = [];
    public Dictionary<ProtectionType, ProtectionBlueprint> protections = [];
    public Dictionary<WallType, BorderObjectBlueprint> walls = [];
    public Dictionary<TeleportType, BorderObjectBlueprint> teleports = [];
    public BorderObjectBlueprint? artifactExit;

    /// <summary>What two merged boosters do, by the union of their kinds.</summary>
    public Dictionary<BoosterType, BoardObjectLogic> boosters = [];

    public Dictionary<InLevelBoosterType, BoardObjectLogic> inLevelBoosters = [];

    /// <summary>The loaded library; while the asset is missing, null, and every call tries to load it again.</summary>
    public static Library? Blueprints => instance.Value ??= Resources.Load<Library>(AssetName);

    public BorderObjectBlueprint? ArtifactExit => artifactExit;

    public ObjectBlueprint? this[ObjectType type] => objects.GetValueOrDefault(type);

    public ProtectionBlueprint? this[ProtectionType type] => protections.GetValueOrDefault(type);

    public BorderObjectBlueprint? this[WallType type] => walls.GetValueOrDefault(type);

    public BorderObjectBlueprint? this[TeleportType type] => teleports.GetValueOrDefault(type);

    public BoardObjectLogic? this[BoosterType type] => boosters.GetValueOrDefault(type);

    public BoardObjectLogic? this[InLevelBoosterType type] => inLevelBoosters.GetValueOrDefault(type);

    /// <summary>The most health that a kind can have, 0 for one without a blueprint.</summary>
    public static int MaxHealthOf(ObjectType type) => Blueprints?[type]?.MaxHp ?? 0;

    /// <summary>The most health that a kind of layer can have, 0 for one without a blueprint.</summary>
    public static int MaxHealthOf(ProtectionType type) => Blueprints?[type]?.MaxHp ?? 0;

    /// <summary>The picture of a goal for the goal panel, null for a kind without a blueprint.</summary>
    public static Sprite? TargetIconFor(ObjectType type, ObjectColor color) => TargetIconOf(Blueprints?[type]?.Visual, color);

    /// <summary>The picture of a layer goal for the goal panel, null for a kind without a blueprint.</summary>
    public static Sprite? TargetIconFor(ProtectionType type, ObjectColor color) => TargetIconOf(Blueprints?[type]?.Visual, color);

    static Sprite? TargetIconOf(VisualSettings? look, ObjectColor color) => look?.TargetIcon ?? look?.GetSprite(color, 1);
}
