using Engine;

namespace Modules.Match3.Checks;

/// <summary>Finds out where a small artifact could get to, if all that can be hit away made room for it.</summary>
sealed class ArtifactMoves(BoardView board, PartsView parts, LastingThings lasting)
{
    static readonly Vector2Int[] sides = [Vector2Int.Left, Vector2Int.Up, Vector2Int.Right, Vector2Int.Down];

    readonly Streams streams = new(board);
    readonly HashSet<Vector2Int> exits = [.. board.Exits];

    /// <summary>Whether an artifact that starts in the cell can fall, slide or be swapped to an exit, past further cells that are blocked.</summary>
    public bool LeadToExit(Vector2Int start, HashSet<Vector2Int> blocked)
    {
        var windows = parts.WindowsSince(start);
        HashSet<Vector2Int> reached = [start];
        var waiting = new Queue<Vector2Int>(reached);
        while (waiting.TryDequeue(out var place))
        {
            if (exits.Contains(place))
                return true;
            foreach (var next in Falls(place).Concat(sides.Select(side => place + side).Where(next => CanMatch(place, next))))
                if (IsOpen(next) && reached.Add(next))
                    waiting.Enqueue(next);
        }
        return false;

        bool IsOpen(Vector2Int place) =>
            board.IsField(place) && !lasting.Contains(place) && !blocked.Contains(place) && windows.Exists(window => window.DoesContainCell(place.x, place.y));

        // A swap is taken only if the piece that comes from the artifact's new cell matches in its old one.
        bool CanMatch(Vector2Int place, Vector2Int origin)
        {
            bool IsUsable(Vector2Int other) => other != origin && IsOpen(other);
            int Reach(Vector2Int side) => !IsUsable(place + side) ? 0 : IsUsable(place + side * 2) ? 2 : 1;
            return Reach(Vector2Int.Left) + Reach(Vector2Int.Right) >= 2
                || Reach(Vector2Int.Up) + Reach(Vector2Int.Down) >= 2
                || Array.Exists([Vector2Int.Left, Vector2Int.Right], x => Array.Exists([Vector2Int.Up, Vector2Int.Down],
                    y => IsUsable(place + x) && IsUsable(place + y) && IsUsable(place + x + y)));
        }
    }

    IEnumerable<Vector2Int> Falls(Vector2Int place)
    {
        yield return streams.NextOf(place);

        var gravity = board[place].GravitationDirection;
        if (parts.StopSlides(place, gravity))
            yield break;
        var down = gravity.ToStep();
        yield return place + down + new Vector2Int(down.y, down.x);
        yield return place + down - new Vector2Int(down.y, down.x);
    }
}
