using System.Numerics;
using Engine.Touch;
using Modules.Match3;

namespace Stage.Bot;

/// <summary>The invariants of a board at rest while its level is undecided.</summary>
static class RestChecks
{
    /// <summary>How far, in board units, a resting piece may be from its position at the end of a bounce.</summary>
    const float PlaceTolerance = Cell.Size / 3;

    /// <summary>The first violated invariant, or null.</summary>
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
            if (cell.Content is { } resting && FindStaleState(resting) is { } state)
                return $"a piece is still {state}: {resting}";
            if (cell.Spawner is { CanSpawn: true })
                return $"the spawner of {cell} could spawn";
            if (cell.Content is { } content && content.Cell == cell && IsOffItsPlace(content, cell))
                return $"a piece is not shown in its cell: {content}";
        }
        return null;
    }

    /// <summary>State that a swap, a blast, a flight or an earlier use from the pool may have left on an object.</summary>
    static string? FindStaleState(BoardObject content) => content switch
    {
        { FallModule.IsContinuedFallDenied: true } => "pinned",
        { IsMatching: true } => "matching",
        { IsIndestructible: true } => "indestructible",
        { UseModule.IsColorBallTarget: true } => "marked by a colour ball",
        { Owner.Layer: not DefaultTargetCollector.BoardLayer } => "drawn by the interface's camera",
        { ObjectType: ObjectType.Object, Protections.Count: 0 } => FindStaleStateOfPlainPiece(content),
        _ => null,
    };

    static string? FindStaleStateOfPlainPiece(BoardObject piece) => piece switch
    {
        { FallModule.Enabled: false } => "unable to fall",
        { MoveModule.Enabled: false } => "unable to move",
        { ColorModule.CanBeMatched: false } => "unable to match",
        { VisualComponent.Sprite.Alpha: < 1 } or { VisualComponent.ShadowSprite.Alpha: < 1 } => "faded",
        { VisualComponent.Sprite.SortingLayerName: not SortingLayerNames.Objects } => "lifted above the others",
        _ => null,
    };

    static bool IsOffItsPlace(BoardObject content, Cell cell) =>
        !content.Owner.IsActiveInHierarchy
        || content.Transform.Parent != cell.Transform
        || Vector2.Distance(content.Transform.LocalPosition.AsVector2(), content.ObjectShift.AsVector2()) > PlaceTolerance;
}
