using Engine;

namespace Modules.Match3.Data;

/// <summary>The rectangle of cells, borders included, in which one hidden thing is laid.</summary>
public struct UnderTileObjectPlacementArea
{
    /// <summary>Columns and rows that the thing covers.</summary>
    public Vector2Int objectSize;

    public int leftBorder;
    public int bottomBorder;
    public int rightBorder;
    public int topBorder;
}
