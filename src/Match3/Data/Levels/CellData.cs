using Modules.Match3.Blueprints;

namespace Modules.Match3.Data;

/// <summary>One cell of the board, with the layers that lie on the cell itself.</summary>
public class CellData : ProtectableObjectData, IEquatable<CellData>
{
    /// <summary>Whether the cell is part of the playing field.</summary>
    public bool IsActive = true;

    /// <summary>Whether the cell drops new objects into the board.</summary>
    public bool HaveSpawner;

    public EligibleForBoosters EligibleForBoosters = EligibleForBoosters.Neutral;

    /// <summary>The spawner's own table; null for the level's.</summary>
    public SpawnData? CustomSpawnData;

    /// <summary>The object in the cell. A big one is stored once, in its root cell.</summary>
    public BoardObjectData? Content;

    /// <summary>The way in which objects fall in this cell.</summary>
    public Direction GravitationDirection = Direction.Down;

    public CellData() { }

    /// <summary>A snapshot of a live cell; it shares its spawner's table.</summary>
    public CellData(Cell cell) : base(cell)
    {
        IsActive = cell.IsActive;
        EligibleForBoosters = cell.EligibleForBoosters;
        GravitationDirection = cell.GravitationDirection;
        HaveSpawner = cell.Spawner is not null;
        if (!cell.IsEmptySpawnerSpawnDataObjects)
            CustomSpawnData = cell.Spawner!.SpawnData;
        if (cell is { Content: { } content, IsSlaveCell: false })
            Content = new BoardObjectData(content);
    }

    /// <summary>Adds a layer to the cell or to its content, whichever the kind is made for. False when that is a missing content.</summary>
    public bool TryAddProtection(ProtectionData layer)
    {
        ProtectableObjectData? holder = Library.Blueprints![layer.ProtectionType]!.AppliableFor.HasFlag(AppliableFor.Cells) ? this : Content;
        if (holder is null)
            return false;

        (holder.Protections ??= []).Add(layer);
        return true;
    }

    /// <summary>Compares everything but the layers.</summary>
    public bool Equals(CellData? that) =>
        this == that || that is not null
            && IsActive == that.IsActive
            && HaveSpawner == that.HaveSpawner
            && EligibleForBoosters == that.EligibleForBoosters
            && GravitationDirection == that.GravitationDirection
            && (CustomSpawnData?.Equals(that.CustomSpawnData) ?? that.CustomSpawnData is null)
            && (Content?.Equals(that.Content) ?? that.Content is null);
}
