using Engine;

namespace Modules.Match3;

/// <summary>Directions as steps on the grid, and back.</summary>
public static class DirectionExtensions
{
    /// <summary>The step of one cell in one of the four single directions; zero for any other value.</summary>
    public static Vector2Int ToStep(this Direction direction) => direction switch
    {
        Direction.Left => Vector2Int.Left,
        Direction.Up => Vector2Int.Up,
        Direction.Right => Vector2Int.Right,
        Direction.Down => Vector2Int.Down,
        _ => Vector2Int.Zero,
    };

    /// <summary>The opposite of one of the four single directions; None for any other value.</summary>
    public static Direction Opposite(this Direction direction) => Along(-direction.ToStep());

    /// <summary>The single direction of an offset, with x taking precedence over y; None for zero.</summary>
    public static Direction Along(Vector2Int offset) => offset switch
    {
        { x: > 0 } => Direction.Right,
        { x: < 0 } => Direction.Left,
        { y: > 0 } => Direction.Up,
        { y: < 0 } => Direction.Down,
        _ => Direction.None,
    };
}
