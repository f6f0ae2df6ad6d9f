using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>What every kind of thing on a board is and may do. One asset, shared by all boards.</summary>
public sealed class Library : Asset
{
    public const string AssetName = "ObjectsLibrary";

    static readonly Static<Library?> instance = new(() => null);

    public Dictionary<ObjectType, ObjectBlueprint> objects = [];
    public Dictionary<ProtectionType, ProtectionBlueprint> protections = [];
    public Dictionary<WallType, BorderObjectBlueprint> walls = [];
    public Dictionary<TeleportType, BorderObjectBlueprint> teleports = [];
    public BorderObjectBlueprint? artifactExit;

    /// <summary>The loaded library; while it is missing, every call looks again.</summary>
    public static Library? Blueprints => instance.Value ??= Resources.Load<Library>(AssetName);

    public BorderObjectBlueprint? ArtifactExit => artifactExit;

    public ObjectBlueprint? this[ObjectType type] => objects.GetValueOrDefault(type);

    public ProtectionBlueprint? this[ProtectionType type] => protections.GetValueOrDefault(type);

    public BorderObjectBlueprint? this[WallType type] => walls.GetValueOrDefault(type);

    public BorderObjectBlueprint? this[TeleportType type] => teleports.GetValueOrDefault(type);

    /// <summary>The most health that a kind can have, 0 for one without a blueprint.</summary>
    public static int MaxHealthOf(ObjectType type) => Blueprints?[type]?.MaxHp ?? 0;

    /// <summary>The most health that a kind of layer can have, 0 for one without a blueprint.</summary>
    public static int MaxHealthOf(ProtectionType type) => Blueprints?[type]?.MaxHp ?? 0;
}
