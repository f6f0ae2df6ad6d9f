using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Checks the parts of a board that is played piece by piece.</summary>
static class PartsCheck
{
    public static IEnumerable<LevelFinding> Run(LevelData level, BoardView board)
    {
        var parts = level.LevelParts is { Length: > 0 } given ? given : [Whole(board)];
        for (var i = 0; i < parts.Length; i++)
        {
            var (from, to) = (parts[i].BottomLeftCellCoordinates, parts[i].TopRightCellCoordinates);
            if (!board.Contains(from) || !board.Contains(to) || from.x > to.x || from.y > to.y)
                yield return Fault(i, $"{from} to {to} is no part of the board");
            else if (!FitsScreen(board, parts[i]))
                yield return Fault(i, $"the screen holds {Settings.Match3.BoardWidth} x {Settings.Match3.BoardHeight} cells");

            if (i == 0 || !level.IsScrollableLevel)
                continue;
            var way = from - parts[i - 1].BottomLeftCellCoordinates;
            if (way.x == 0 == (way.y == 0))
                yield return Fault(i, "the view scrolls along one axis, and only to another place");
        }

        if (level.IsScrollableLevel && parts.Length > 1 && level.ScrollStep < 1)
            yield return new(LevelRule.Parts, LevelPlace.Level, "a scroll step moves at least one cell");
    }

    static LevelFinding Fault(int part, string text) => new(LevelRule.Parts, LevelPlace.Part(part), text);

    static LevelPartData Whole(BoardView board) => new() { TopRightCellCoordinates = new Vector2Int(board.Width - 1, board.Height - 1) };

    static bool FitsScreen(BoardView board, LevelPartData part)
    {
        var field = board.Places.Where(place => board.IsField(place) && part.DoesContainCell(place.x, place.y)).ToList();
        return field.Count > 0
            && field.Max(place => place.x) - field.Min(place => place.x) < Settings.Match3.BoardWidth
            && field.Max(place => place.y) - field.Min(place => place.y) < Settings.Match3.BoardHeight;
    }
}
