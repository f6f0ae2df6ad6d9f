using System.Numerics;
using Engine.Touch;
using Modules.Match3;

namespace Stage.Bot;

/// <summary>What must hold of a board that rests while its level is undecided.</summary>
static class RestChecks
{
    /// <summary>Board units by which a resting piece may still be off its place, in the tail of a bounce.</summary>
    const float PlaceTolerance = Cell.Size / 3;

    /// <summary>The first thing that is wrong, or null.</summary>
    internal static string? FindFault(Board board) =>
        Unrest.FindLock(board) ?? FindInputOff(board) ?? FindStandingMatch(board) ?? FindInCells(board)
        ?? (board.MatchManager.NeedShuffle ? "there is no move and no reshuffle" : null);

    static string? FindInputOff(Board board) =>
        board.IsActiveInput && GestureSwitch.IsOn && InterfaceSwitch.IsOn ? null : "input is off";

    static string? FindStandingMatch(Board board)
    {
        var matches = board.MatchManager.Search.CheckCompletePatterns();
        var fault = matches is [var match, ..] ? $"a match stands: {match.matchType} at {match.matchedObjects[0].Cell}" : null;
        board.MatchManager.Search.Release(matches);
        return fault;
    }

    static string? FindInCells(Board board)
    {
        foreach (var cell in board.Cells())
        {
            if (board.FallManager.Rules.CanFall(cell))
                return $"a piece could fall: {cell.Content}";
            if (cell.Spawner is { CanSpawn: true })
                return $"the spawner of {cell} could spawn";
            if (cell.Content is { } content && content.Cell == cell && IsOffItsPlace(content, cell))
                return $"a piece is not shown in its cell: {content}";
        }
        return null;
    }

    static bool IsOffItsPlace(BoardObject content, Cell cell) =>
        !content.Owner.IsActiveInHierarchy
        || content.Transform.Parent != cell.Transform
        || Vector2.Distance(content.Transform.LocalPosition.AsVector2(), content.ObjectShift.AsVector2()) > PlaceTolerance;
}
