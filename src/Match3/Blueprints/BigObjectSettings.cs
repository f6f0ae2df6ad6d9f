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
}
