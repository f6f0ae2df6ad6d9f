using System.Numerics;
using Engine;

namespace Modules.Match3.Blueprints;

/// <summary>The block of cells that a big object covers.</summary>
public readonly record struct BigObjectSettings(int BigObjectWidth, int BigObjectHeight)
{
    /// <summary>Whether the block turns with the object.</summary>
    public bool IsDirectionDependedObject { get; init; }

    /// <summary>Whether a homing rocket that empties the cell below holds back slides into it for a while.</summary>
    public bool IsTargetBoosterFallDelayActive { get; init; }

    /// <summary>
    /// The cells of the block, the anchor first and column by column. A turned block has its anchor at the front edge
    /// and runs backwards from it.
    /// </summary>
    public IEnumerable<Vector2Int> CellsFrom(Vector2Int anchor, Direction direction)
    {
        for (var i = 0; i < BigObjectWidth; i++)
            for (var j = 0; j < BigObjectHeight; j++)
                yield return anchor + (IsDirectionDependedObject ? direction : Direction.Down) switch
                {
                    Direction.Up => new Vector2Int(i, -j),
                    Direction.Left => new Vector2Int(j, i),
                    Direction.Right => new Vector2Int(-j, i),
                    _ => new Vector2Int(i, j),
                };
    }

    /// <summary>From the middle of the anchor cell to the middle of the block, in board units.</summary>
    public Vector3 CenterShift(Direction direction)
    {
        var across = (BigObjectWidth - 1) * Cell.Size / 2;
        var along = (BigObjectHeight - 1) * Cell.Size / 2;
        return (IsDirectionDependedObject ? direction : Direction.Down) switch
        {
            Direction.None => Vector3.Zero,
            Direction.Up => new Vector3(across, -along, 0),
            Direction.Left => new Vector3(along, across, 0),
            Direction.Right => new Vector3(-along, across, 0),
            _ => new Vector3(across, along, 0),
        };
    }
}
