using Engine;
using Modules.Match3.Data;

namespace Modules.Match3.Checks;

/// <summary>Checks walls, teleports and exits on the edges of cells.</summary>
static class EdgesCheck
{
    public static IEnumerable<LevelFinding> Run(BoardView board)
    {
        var borders = board.Borders.ToList();
        foreach (var border in borders.FindAll(border => !board.Contains(PlaceOf(border))))
            yield return Fault(board, LevelRule.Edges, border, "the cell is not on the board");

        var inside = borders.FindAll(border => board.Contains(PlaceOf(border)));
        foreach (var edge in inside.GroupBy(board.EdgeOf).Where(edge => edge.Count() > 1))
            yield return Fault(board, LevelRule.Edges, edge.Last(), "this edge already has a wall, teleport or exit");
        foreach (var border in inside.Where(border => border is not WallObjectData && !board.IsField(PlaceOf(border))))
            yield return Fault(board, LevelRule.Edges, border, "exits and teleports belong to cells of the field") with { IsFatal = true };
        var artifacts = board.Contents.Where(thing => thing.content.Type is ObjectType.Artifact or ObjectType.BigArtifact)
            .SelectMany(thing => ObjectsCheck.CoveredCells(thing.place, thing.content).Append(thing.place)).ToHashSet();
        foreach (var exit in inside.OfType<ArtifactExitObjectData>())
            if (artifacts.Contains(PlaceOf(exit)))
                yield return Fault(board, LevelRule.Edges, exit, "an artifact that starts on an exit does not leave by it");

        var teleports = inside.OfType<TeleportObjectData>().ToList();
        foreach (var teleport in teleports)
            if (teleport.Direction != SideOfPassage(board, teleport))
                yield return Fault(board, LevelRule.Teleports, teleport, "no piece passes on this side of the cell") with { IsFatal = true };
        foreach (var pair in teleports.GroupBy(teleport => teleport.ID))
        {
            var entries = pair.Count(end => end.TeleportType == TeleportType.In);
            var exits = pair.Count(end => end.TeleportType == TeleportType.Out);
            if (entries != 1 || exits != 1)
                yield return Fault(board, LevelRule.Teleports, pair.First(), $"teleport {pair.Key} has {entries} ways in and {exits} ways out");
        }
    }

    static LevelFinding Fault(BoardView board, LevelRule rule, BorderObjectData border, string text) =>
        new(rule, board.PlaceOf(PlaceOf(border)), text);

    static Vector2Int PlaceOf(BorderObjectData border) => new(border.X, border.Y);

    /// <summary>Pieces fall into an entry, and come out at the upper end of the exit's cell.</summary>
    static Direction SideOfPassage(BoardView board, TeleportObjectData teleport)
    {
        var gravity = board[PlaceOf(teleport)].GravitationDirection;
        return teleport.TeleportType == TeleportType.In ? gravity : gravity.Opposite();
    }
}
