using Engine;

namespace Modules.Match3;

/// <summary>How a block of cells falls as a whole where gravity differs from cell to cell.</summary>
public static class BlockFall
{
    static readonly Direction[] sides = [Direction.Down, Direction.Left, Direction.Right, Direction.Up];

    /// <summary>
    /// The block stays in the stream that all of its rear is in, so that it goes round a bend only when it has arrived there
    /// completely. Where its rear is in several streams, its first cell decides.
    /// </summary>
    public static Direction DirectionOf(IReadOnlyList<Vector2Int> block, Func<Vector2Int, Direction> gravityOf)
    {
        foreach (var side in sides)
            if (block.All(place => block.Contains(place - side.ToStep()) || gravityOf(place) == side))
                return side;
        return block.Count > 0 ? gravityOf(block[0]) : Direction.None;
    }
}
