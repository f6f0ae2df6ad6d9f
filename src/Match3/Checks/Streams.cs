using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>The way that gravity leads from cell to cell, through teleports too.</summary>
sealed class Streams(BoardView board)
{
    /// <summary>For the cell of each teleport's entry, the cell in which pieces come out.</summary>
    readonly Dictionary<Vector2Int, Vector2Int> jumps = FindJumps(board);

    readonly HashSet<Vector2Int> exits = [.. board.Exits];

    /// <summary>The cells into which pieces fall from any spawner, up to the first blocked one.</summary>
    public HashSet<Vector2Int> FindFedCells(Predicate<Vector2Int> isBlocked) =>
        [.. board.Spawners.SelectMany(spawner => FedBy(spawner).TakeWhile(place => !isBlocked(place)))];

    public HashSet<Vector2Int> FindCellsBehindTeleports() => [.. jumps.Keys.Where(board.Contains).SelectMany(FedBy)];

    /// <summary>The cells through which pieces fall from a spawner or another cell. Only artifacts pass an exit.</summary>
    public IEnumerable<Vector2Int> FedBy(Vector2Int source)
    {
        HashSet<Vector2Int> passed = [];
        for (var place = NextOf(source); board.IsField(place) && passed.Add(place); place = NextOf(place))
        {
            yield return place;
            if (exits.Contains(place))
                yield break;
        }
    }

    public Vector2Int NextOf(Vector2Int place) => jumps.GetValueOrDefault(place, place + board[place].GravitationDirection.ToStep());

    /// <summary>The cells into which a piece falls or slides from this one, as far as nothing is in its way.</summary>
    public IEnumerable<Vector2Int> FallsFrom(Vector2Int place, PartsView parts)
    {
        yield return NextOf(place);

        var gravity = board[place].GravitationDirection;
        if (parts.StopSlides(place, gravity))
            yield break;
        var down = gravity.ToStep();
        yield return place + down + new Vector2Int(down.y, down.x);
        yield return place + down - new Vector2Int(down.y, down.x);
    }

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
