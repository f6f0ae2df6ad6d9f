namespace Modules.Match3.Blueprints;

/// <summary>Describes a cell that a homing rocket may aim at.</summary>
public readonly record struct BoardObjectInfo(
    ObjectType ObjectType,
    ProtectionType ProtectionType,
    bool IsUnderTileObject = false,
    bool IsObjectEmpty = false,
    bool IsProtectionNecessary = false,
    bool IsTarget = false);
