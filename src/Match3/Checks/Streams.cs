using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>The way that gravity leads from cell to cell, through teleports too.</summary>
sealed class Streams(BoardView board)
{
    /// <summary>For the cell of each teleport's entry, the cell in which pieces come out.</summary>
    readonly Dictionary<Vector2Int, Vector2Int> jumps = FindJumps(board);

    /// <summary>The cells into which pieces fall from a spawner, up to the first blocked one. Only artifacts pass an exit.</summary>
    public HashSet<Vector2Int> FindFedCells(Predicate<Vector2Int> isBlocked)
    {
        var exits = board.Exits.ToHashSet();
        HashSet<Vector2Int> fed = [];
        foreach (var spawner in board.Spawners)
        {
            var place = NextOf(spawner);
            while (board.IsField(place) && !isBlocked(place) && fed.Add(place) && !exits.Contains(place))
                place = NextOf(place);
        }
        return fed;
    }

    public Vector2Int NextOf(Vector2Int place) => jumps.GetValueOrDefault(place, place + board[place].GravitationDirection.ToStep());

    public bool EntersTeleport(Vector2Int place) => jumps.ContainsKey(place);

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
