using Engine;

namespace Modules.Match3.Checks;

/// <summary>Tells whether a field has the room for a match.</summary>
static class MatchRoom
{
    static readonly Direction[] sides = [Direction.Left, Direction.Right];
    static readonly Direction[] heights = [Direction.Up, Direction.Down];

    /// <summary>Whether a piece that comes into a cell from beside it could match there with pieces in usable cells, in a line or a square.</summary>
    public static bool CanMatch(Vector2Int place, Vector2Int origin, Predicate<Vector2Int> isUsable)
    {
        return Reach(Direction.Left) + Reach(Direction.Right) >= 2
            || Reach(Direction.Up) + Reach(Direction.Down) >= 2
            || Array.Exists(sides, side => Array.Exists(heights, height => IsSquare(side.ToStep(), height.ToStep())));

        bool IsFree(Vector2Int other) => other != origin && isUsable(other);
        int Reach(Direction side) => !IsFree(place + side.ToStep()) ? 0 : IsFree(place + side.ToStep() * 2) ? 2 : 1;
        bool IsSquare(Vector2Int side, Vector2Int height) => IsFree(place + side) && IsFree(place + height) && IsFree(place + side + height);
    }
}
