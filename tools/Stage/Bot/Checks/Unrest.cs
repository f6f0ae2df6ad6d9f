using Modules.Match3;

namespace Stage.Bot;

/// <summary>Describes what keeps a board busy, for fault messages.</summary>
static class Unrest
{
    internal static string Describe(Board board) =>
        FindLock(board) ?? FindBusyObject(board) ?? board switch
        {
            { MatchManager.IsShuffleRequestedOrActive: true } => $"reshuffle {board.MatchManager.ReshuffleCount} is under way",
            { TargetManager.IsAnyTargetProcessing: true } => "something still flies to a goal",
            { IsSomethingInProcess: true } => "the board is locked or a layer is being destroyed",
            { FallManager.IsActive: true } => "falling does not end",
            { IsTurnInProgress: true, EndTurnInfo: var turn } => $"the turn does not end (falling: {turn.IsFalling}, no match: {turn.IsNothingMatching})",
            { IsAtRest: true } => "the board rests, but nothing follows",
            _ => "the turn is not reported, or its last actions do not end",
        };

    internal static string? FindLock(Board board)
    {
        if (board.SpawnManager.IsLockedSpawning())
            return "a lock is held on spawning";

        foreach (var cell in board.Cells())
            if ((cell.IsBonusLocked() ? "bonus" : cell.IsFallingLocked() ? "falling" : cell.IsRocketLocked() ? "rocket" : null) is { } kind)
                return $"a lock is held: the {kind} lock of {cell}";
        return null;
    }

    static string? FindBusyObject(Board board)
    {
        foreach (var cell in board.Cells())
        {
            var activity = cell.Content switch
            {
                { DestroyingType: not DestroyingType.None } => "is being destroyed",
                { MoveModule.IsBusy: true } => "is being swapped",
                { FallModule.IsFalling: true } => "is falling",
                _ => null,
            };
            if (activity is not null)
                return $"{cell.Content} {activity}";
        }
        return null;
    }
}
