using Engine.Storage;

namespace Modules.Match3.Data;

/// <summary>Something on the edge of a cell, placed by the cell it belongs to.</summary>
[StoredKinds(LevelData.Module, typeof(WallObjectData), typeof(TeleportObjectData), typeof(ArtifactExitObjectData))]
public abstract class BorderObjectData : IEquatable<BorderObjectData>
{
    public int X;
    public int Y;

    protected BorderObjectData() { }

    protected BorderObjectData(Cell cell)
    {
        X = cell.X;
        Y = cell.Y;
    }

    /// <summary>Compares only the coordinates.</summary>
    public bool Equals(BorderObjectData? that) => that is not null && X == that.X && Y == that.Y;
}
