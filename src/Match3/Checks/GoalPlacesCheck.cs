using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Checks goals that name cells of the board.</summary>
static class GoalPlacesCheck
{
    public static IEnumerable<(LevelRule, string)> HeartWays(HeartsTargetData goal, BoardView board)
    {
        foreach (var way in goal.HeartsList!.Select(way => way.heartWayCoordinats!))
            if (way.Count < 2 || !way.TrueForAll(board.IsField))
                yield return (LevelRule.HeartWays, "a way leads from one cell of the field to others");
            else if (way.Zip(way.Skip(1)).Any(leg => leg.First.x == leg.Second.x == (leg.First.y == leg.Second.y)))
                yield return (LevelRule.HeartWays, $"the way from {board.PlaceOf(way[0])} does not run straight from turn to turn");
            else if (!Holds(board, way[0], ObjectType.Cookie) || !Holds(board, way[^1], ObjectType.Hamster))
                yield return (LevelRule.HeartWays, $"the way from {board.PlaceOf(way[0])} does not lead from a cookie to a hamster");
    }

    public static IEnumerable<(LevelRule, string)> HiddenThings(UnderTileTargetData goal, BoardView board)
    {
        foreach (var area in goal.PlacementAreas!)
        {
            var from = new Vector2Int(area.leftBorder, area.bottomBorder);
            var to = new Vector2Int(area.rightBorder, area.topBorder);
            if (!board.Contains(from) || !board.Contains(to))
                yield return (LevelRule.HiddenThings, $"{from} to {to} is no part of the board");
            else if (area.objectSize.x < 1 || area.objectSize.x > to.x - from.x + 1 || area.objectSize.y < 1 || area.objectSize.y > to.y - from.y + 1)
                yield return (LevelRule.HiddenThings, $"nothing of the size {area.objectSize} fits between {from} and {to}");
            else if (board.Places.Any(place => IsWithin(place, from, to) && !HasTile(board[place])))
                yield return (LevelRule.HiddenThings, $"there are cells without a tile between {from} and {to}");
        }
    }

    static bool Holds(BoardView board, Vector2Int place, ObjectType type) => board[place].Content?.Type == type;

    static bool IsWithin(Vector2Int place, Vector2Int from, Vector2Int to) =>
        place.x >= from.x && place.x <= to.x && place.y >= from.y && place.y <= to.y;

    static bool HasTile(CellData cell) => cell.Protections?.Exists(layer => layer.ProtectionType == ProtectionType.Tile) == true;
}
