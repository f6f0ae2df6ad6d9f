using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Looks for streams of gravity that come back to themselves, in which pieces would fall forever.</summary>
static class GravityCheck
{
    public static IEnumerable<LevelFinding> Run(BoardView board)
    {
        var jumps = FindJumps(board);
        var streamOf = new Dictionary<Vector2Int, Vector2Int>();
        foreach (var source in board.Places.Where(board.IsField))
        {
            List<Vector2Int> stream = [];
            var place = source;
            for (; board.IsField(place) && streamOf.TryAdd(place, source); place = NextOf(place))
                stream.Add(place);

            if (stream.IndexOf(place) is >= 0 and var start)
                yield return new(LevelRule.Gravity, board.PlaceOf(place), Describe(stream[start..]));
        }

        Vector2Int NextOf(Vector2Int place) => jumps.GetValueOrDefault(place, place + board[place].GravitationDirection.ToStep());

        string Describe(List<Vector2Int> ring) =>
            ring.Exists(jumps.ContainsKey) ? "what falls from here comes back through a teleport"
            : ring is [_, var other] ? $"it and {board.PlaceOf(other)} fall into each other"
            : $"gravity runs in a ring of {ring.Count} cells";
    }

    /// <summary>For the cell of each teleport's entry, the cell in which pieces come out.</summary>
    static Dictionary<Vector2Int, Vector2Int> FindJumps(BoardView board)
    {
        var ends = board.Borders.OfType<TeleportObjectData>().ToList();
        var jumps = new Dictionary<Vector2Int, Vector2Int>();

        // The board pairs the ends of one id in this order, whatever else is wrong with them.
        foreach (var pair in ends.GroupBy(end => end.ID).SelectMany(same => same.Chunk(2)))
            if (Array.Find(pair, end => end.TeleportType == TeleportType.In) is { } entry
                && Array.Find(pair, end => end.TeleportType == TeleportType.Out) is { } exit)
                jumps[new Vector2Int(entry.X, entry.Y)] = new Vector2Int(exit.X, exit.Y);
        return jumps;
    }
}
