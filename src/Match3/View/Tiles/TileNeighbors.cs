using Engine;

namespace Modules.Match3;

/// <summary>
/// One quarter of a cell, and which of the four cells at its corner belong to a layer: the cell itself, then the three others
/// clockwise, so that the middle one of them is the diagonal neighbour.
/// </summary>
public readonly record struct TileNeighbors(
    TileNeighbors.Position TileInCellPosition, bool HostValue, bool Neighbor0Value, bool Neighbor1Value, bool Neighbor2Value)
{
    /// <summary>The sides of a cell, clockwise: a quarter lies between the side of its own number and the next.</summary>
    static readonly Vector2Int[] sides = [Vector2Int.Down, Vector2Int.Left, Vector2Int.Up, Vector2Int.Right];

    /// <summary>The quarters of a cell, clockwise.</summary>
    public enum Position : byte
    {
        LeftDown = 0,
        LeftUp = 1,
        RightUp = 2,
        RightDown = 3,
    }

    public bool IsEmpty => !(HostValue || Neighbor0Value || Neighbor1Value || Neighbor2Value);

    /// <summary>Looks at the cells around a quarter.</summary>
    public static TileNeighbors Of(Vector2Int cell, Position quarter, Func<Vector2Int, bool> belongs)
    {
        var first = sides[(int)quarter];
        var last = sides[((int)quarter + 1) % sides.Length];
        return new TileNeighbors(quarter, belongs(cell), belongs(cell + first), belongs(cell + first + last), belongs(cell + last));
    }

    /// <summary>The index of this quarter of a cell in the layer's tilemap.</summary>
    public Vector2Int ComputeTilemapIndex(Vector2Int cell)
    {
        var x = TileInCellPosition is Position.RightUp or Position.RightDown ? 1 : 0;
        var y = TileInCellPosition is Position.LeftUp or Position.RightUp ? 1 : 0;
        return cell * TilemapUnit.Scale + new Vector2Int(x + TilemapUnit.BorderOffset, y + TilemapUnit.BorderOffset);
    }
}
