namespace Modules.Match3.Data;

/// <summary>One edge between two cells, or at the rim of the board.</summary>
public class CellObjectData : IEquatable<CellObjectData>
{
    public BorderObjectData? BorderObjectData;

    public CellObjectData() { }

    public CellObjectData(BorderObjectData data) => BorderObjectData = data;

    public bool Equals(CellObjectData? that) =>
        that is not null && (BorderObjectData?.Equals(that.BorderObjectData) ?? that.BorderObjectData is null);
}
