using Engine;

namespace Modules.Match3.Checks;

/// <summary>Looks for streams of gravity that come back to themselves, in which pieces would fall forever.</summary>
static class GravityCheck
{
    public static IEnumerable<LevelFinding> Run(BoardView board)
    {
        var streams = new Streams(board);
        var streamOf = new Dictionary<Vector2Int, Vector2Int>();
        foreach (var source in board.Places.Where(board.IsField))
        {
            List<Vector2Int> stream = [];
            var place = source;
            for (; board.IsField(place) && streamOf.TryAdd(place, source); place = streams.NextOf(place))
                stream.Add(place);

            if (stream.IndexOf(place) is >= 0 and var start)
                yield return new(LevelRule.Gravity, board.PlaceOf(place), Describe(stream[start..]));
        }

        string Describe(List<Vector2Int> ring) =>
            ring.Exists(streams.EntersTeleport) ? "what falls from here comes back through a teleport"
            : ring is [_, var other] ? $"it and {board.PlaceOf(other)} fall into each other"
            : $"gravity runs in a ring of {ring.Count} cells";
    }
}
