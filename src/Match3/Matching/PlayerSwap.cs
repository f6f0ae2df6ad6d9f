using System.Diagnostics.CodeAnalysis;

namespace Modules.Match3;

/// <summary>Handles a player's swap: checks that it is allowed, finds its matches and plays its motion.</summary>
sealed class PlayerSwap(Board board, MatchManager manager)
{
    public bool TryMatch(int x, int y, Direction direction)
    {
        if (board.BoostersManager.SelectedInLvlBoosterType != InLevelBoosterType.None)
            return false;
        if (board[x, y] is not { } source || !CanBeSwiped(source, direction) || !TryGetTargetCell(source, direction, out var target))
            return false;

        // The cells are empty for a moment while their contents are exchanged, which must not trigger a spawner.
        source.LockFalling(manager);
        target.LockFalling(manager);
        var isMatch = TryMatch(source, target);
        source.UnLockFalling(manager);
        target.UnLockFalling(manager);
        return isMatch;
    }

    public bool TryGetTargetCell(Cell sourceCell, Direction direction, [NotNullWhen(true)] out Cell? targetCell)
    {
        if (direction is not (Direction.Left or Direction.Up or Direction.Right or Direction.Down))
            throw new ArgumentException("Match Manager: Trying to swap diagonally or without direction!");

        targetCell = board.IsCellInLevelPart(sourceCell.X, sourceCell.Y) ? board.GetCellNeighbor(sourceCell, direction, true) : null;
        return targetCell is not null;
    }

    static bool CanBeSwiped(Cell source, Direction direction) =>
        source.Content is { MoveModule.IsBusy: false } content
        && !source.DenyContentToBeMoved
        && (!content.FallModule.IsActive || source.DenyContentToBeFalling)
        && source.GetCellObjectForType(direction)?.BorderObject is null;

    /// <summary>Whether the target holds something that cannot be moved now.</summary>
    static bool RefusesSwap(Cell target) =>
        target.Content is { } content
        && (target.DenyContentToBeMoved
            || content.MoveModule.IsBusy
            || content.FallModule.IsFalling && !target.DenyContentToBeFalling
            || target.Spawner is not null);

    static bool IsClaimed(Cell cell) => cell.IsBonusLocked() || cell.Content is { DestroyingType: not DestroyingType.None } or { IsMatching: true };

    bool TryMatch(Cell source, Cell target)
    {
        if (source.Spawner is not null || !target.IsActive)
            return false;
        if (RefusesSwap(target))
        {
            source.Content!.MoveModule.Shake();
            return false;
        }
        if (target.Spawner is not null || IsClaimed(source) || IsClaimed(target))
            return false;

        if (board.BoostersManager.TryProcessBoosters(source, target))
            return true;

        MatchManager.SwapContent(source, target);
        if (board.BoostersManager.TryActivateColorBall(source, target) || TryPlayMatches(source, target))
            return true;

        MatchManager.SwapContent(source, target);
        PlayFalseSwap(source, target);
        return false;
    }

    /// <summary>
    /// Looks for a match at each of the two exchanged cells. The first is marked before the second is searched, so they never
    /// share a piece; only the first is the player's.
    /// </summary>
    bool TryPlayMatches(Cell source, Cell target)
    {
        var atSource = TakeBestMatch(source);
        var atTarget = TakeBestMatch(target);
        if (atSource is null && atTarget is null)
            return false;

        ProcessSwap(source, target, () =>
        {
            if (atSource is not null)
                Raise(atSource, source, isUserInitiate: true);
            if (atTarget is not null)
                Raise(atTarget, target, isUserInitiate: atSource is null);
            manager.RaiseMatchedSwapFinished(source, target);
        });
        return true;
    }

    /// <summary>Marks and returns the highest match that covers the cell, or null.</summary>
    MatchInfo? TakeBestMatch(Cell cell)
    {
        var matches = manager.CheckPatternsFromPoint(cell.X, cell.Y);
        var best = matches.Count > 0 ? matches[0] : null;
        manager.Search.Release(matches);

        if (best is not null)
            MatchManager.PreProcessMatch(best.matchedObjects);
        return best;
    }

    void Raise(MatchInfo match, Cell inputCell, bool isUserInitiate) =>
        manager.PostProcessMatch(match.matchType, match.boosterCreationAnchorId, match.matchedObjects, isUserInitiate, inputCell, null);

    static void ProcessSwap(Cell source, Cell target, Action arrived)
    {
        var moved = target.Content!.MoveModule;
        if (source.Content is { } displaced)
            moved.FinishSwap(displaced, arrived);
        else
            moved.FinishSwap(arrived);
    }

    void PlayFalseSwap(Cell source, Cell target)
    {
        if (source.Content is not { } piece)
            manager.RaiseMatchFailed();
        else if (target.IsContentNull)
            piece.MoveModule.FalseSwap(target.Transform.Position, manager.RaiseMatchFailed);
        else
            piece.MoveModule.FalseSwap(target, manager.RaiseMatchFailed);
    }
}
