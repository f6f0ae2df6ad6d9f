/*
 * Connects a board's managers to its turn while subscribed. Matches, searches and falls write
 * flags into the board's EndTurnInfo, and BoardTurn.CheckTurnEnd reads them through IsInStatic to
 * decide whether the board is at rest. The handlers don't end a turn themselves: they wake the
 * board with ProcessTurn, mark end-of-turn actions as due, or request a check that runs in a later
 * BoardTurn.Update.
 */
namespace Modules.Match3;

/// <summary>Handles the events of a board's managers: deals a match's damage, spends the move, and records how the turn settles.</summary>
sealed class TurnListener(Board board, BoardTurn turn)
{
    /// <summary>
    /// Kept from Subscribe so that Unsubscribe detaches from the same instance, even if
    /// Match3LevelsManager.Host has changed since. Null until then.
    /// </summary>
    Match3ExternalManager host = null!;
    bool isSubscribed;

    static Match3Manager Session => Match3Manager.Instance;

    /// <summary>
    /// Pair each call with one Unsubscribe, since a second call in a row would attach every handler
    /// twice. Some of these events are static and keep this listener and its board reachable until
    /// they are detached.
    /// </summary>
    public void Subscribe()
    {
        isSubscribed = true;
        host = Match3LevelsManager.Host;
        host.OnScenePreUnload += host.ForcePass;
        BoardObjectLogic.BoardObjectDestroyed += OnBoardObjectDestroyed;
        BoostersManager.OnBoosterForceReplaced += OnBoosterForceReplaced;
        board.BoostersManager.BoostersProcessed += OnBoostersProcessed;
        board.SpawnManager.Spawned += OnSpawned;
        board.MatchManager.Matched += OnMatched;
        board.MatchManager.FoundNothing += OnFoundNothing;
        board.MatchManager.ShufflingActive += OnShufflingActive;
        board.FallManager.FallStarted += OnFallStarted;
        board.FallManager.FallPartialEnded += turn.UpdateDeferredManagers;
        board.FallManager.FallEnded += OnFallEnded;
        board.TargetManager.TargetProcessingFinished += turn.RequestCheck;
        TargetManager.ProcessTargets += OnProcessTargets;
        TargetManager.TargetsUpdated += OnTargetsUpdated;
    }

    public void Unsubscribe()
    {
        // Without a Subscribe before it, host would still be null here; a repeated call does
        // nothing.
        if (!isSubscribed)
            return;

        isSubscribed = false;
        host.OnScenePreUnload -= host.ForcePass;
        BoardObjectLogic.BoardObjectDestroyed -= OnBoardObjectDestroyed;
        BoostersManager.OnBoosterForceReplaced -= OnBoosterForceReplaced;
        board.BoostersManager.BoostersProcessed -= OnBoostersProcessed;
        board.SpawnManager.Spawned -= OnSpawned;
        board.MatchManager.Matched -= OnMatched;
        board.MatchManager.FoundNothing -= OnFoundNothing;
        board.MatchManager.ShufflingActive -= OnShufflingActive;
        board.FallManager.FallStarted -= OnFallStarted;
        board.FallManager.FallPartialEnded -= turn.UpdateDeferredManagers;
        board.FallManager.FallEnded -= OnFallEnded;
        board.TargetManager.TargetProcessingFinished -= turn.RequestCheck;
        TargetManager.ProcessTargets -= OnProcessTargets;
        TargetManager.TargetsUpdated -= OnTargetsUpdated;
    }

    void OnBoardObjectDestroyed() => Session.SendMatched(MatchInitiator.Automatic);

    void OnBoosterForceReplaced() => board.Input.DropSelection();

    void OnBoostersProcessed(Cell target, Cell source)
    {
        Board.CreateMatchEffects([source.Content, target.Content], FxType.ElementHide);
        Session.SendMatched(MatchInitiator.PlayerInput);
    }

    void OnSpawned(BoardObject boardObject)
    {
        // A spawn is no player turn, so the coming rest may have nothing to report; this flag
        // still gets the end-of-turn actions run.
        turn.RequestEndTurnActions();
        turn.ProcessTurn();
    }

    void OnMatched(MatchEventInfo match)
    {
        host.ProcessMatch();
        board.CarpetManager?.ProcessMatch(match);
        Board.CreateMatchEffects(match.matchObjects, Board.IsBoosterMatchType(match.matchType) ? FxType.BoosterCreationHide : FxType.ElementHide);
        board.DamageManager.ApplyMatchDamage(
            match.boosterCreationAnchorId, match.matchObjects, match.matchType, match.matchInitiator, match.inputCell);
        Session.SendMatched(match.matchInitiator);
        // Keeps IsInStatic false, and so the turn open, until a later search raises FoundNothing.
        board.EndTurnInfo.IsNothingMatching = false;
        turn.RequestEndTurnActions();
    }

    void OnFoundNothing(bool somethingHappened) => board.EndTurnInfo.IsNothingMatching = true;

    void OnShufflingActive(bool isActive) => board.BoostersManager.IsForceInLevelBoosterUseBlock = isActive;

    void OnFallStarted() => board.EndTurnInfo.IsFalling = true;

    /// <summary>
    /// The falling flag is cleared before the check is requested, because CheckTurnEnd can't end
    /// the turn while it is set.
    /// </summary>
    void OnFallEnded(bool somethingHappened)
    {
        board.EndTurnInfo.IsFalling = false;

        // What fell after the end of a turn may have taken the last move with it.
        if (somethingHappened)
            turn.RequestEndTurnActions();
        turn.UpdateDeferredManagers();
        Session.SendFallEnded(board.EndTurnInfo.IsNothingMatching);
        turn.RequestCheck();
    }

    void OnProcessTargets(TurnState turnState)
    {
        // These two states leave the turn as it is; with any other, the next rest is reported as a
        // real turn.
        if (turnState is TurnState.Final or TurnState.Fake)
            return;

        turn.MarkPlayerTurn();
        turn.ProcessTurn();
    }

    void OnTargetsUpdated(ITarget target, int? count) => board.Parts.AreTargetsUpdated = true;
}
