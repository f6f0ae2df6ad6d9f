using Engine;

namespace Modules.Match3;

/// <summary>
/// The life of a turn: from a swap, or anything else that sets the board moving, until all has come to rest. The turn is then
/// reported, and the end-of-turn actions change the level part or reshuffle a board without a move before input comes back.
/// A notice never starts the next of these steps: it only asks for a check, which follows in <see cref="Update"/>, when whoever sent
/// the notice is done. And the board is checked again and again for as long as anything waits for its rest.
/// </summary>
sealed class BoardTurn
{
    /// <summary>Seconds between two checks of whether a settling board has come to rest.</summary>
    const float TurnEndCheckDelay = 0.2f;

    readonly Board board;
    readonly List<ILiveUpdate> liveBoardManagers = [];
    readonly List<IDeferredUpdate> deferredBoardManagers = [];

    bool isFinishedCameraInitialMovement;
    float turnEndCheckTime = TurnEndCheckDelay;
    Routine? endTurnActionsRoutine;

    // Whether the player's last swap has yet to be reported.
    bool isTurnFinalizing;

    // Whether the current settling will be reported as a turn; a level starts with a fake turn.
    bool isPlayerTurnMade = true;
    bool isFakeTurn = true;

    // Whether the board has changed since the end-of-turn actions last ran, or they were not allowed then.
    bool areEndTurnActionsDue;

    // Whether something has just come to its end, so that the board may be at rest now.
    bool isCheckRequested;

    public BoardTurn(Board board)
    {
        this.board = board;
        Activity = new BoardActivity(board);
        Listener = new TurnListener(board, this);
    }

    public BoardActivity Activity { get; }

    public TurnListener Listener { get; }

    public bool IsInProgress { get; private set; }

    public bool IsExplosionModeDisabled { get; set; }

    public bool IsAtRest => isFinishedCameraInitialMovement && !IsRestAwaited && !AreEndTurnActionsRunning;

    bool IsRestAwaited => IsInProgress || isPlayerTurnMade || areEndTurnActionsDue && CanStartEndTurnActions;

    bool CanStartEndTurnActions => AreEndTurnActionsAllowed && !board.Parts.IsChanging && !AreEndTurnActionsRunning;

    bool AreEndTurnActionsAllowed => !board.IsNoMoreMoves && !board.TargetManager.AreAllTargetsDone && Host.IsTurnEndActionsAvailable;

    bool AreEndTurnActionsRunning => endTurnActionsRoutine is { IsRunning: true };

    static Match3ExternalManager Host => Match3LevelsManager.Host;

    /// <summary>Takes the managers to update, in the order of their updates.</summary>
    public void FetchBoardManagersForUpdate(params Component[] managers)
    {
        liveBoardManagers.AddRange(managers.OfType<ILiveUpdate>());
        deferredBoardManagers.AddRange(managers.OfType<IDeferredUpdate>());
    }

    /// <summary>Called when board and camera are in position; the managers run from now on.</summary>
    public void StartPlay() => isFinishedCameraInitialMovement = true;

    public void Update(float deltaTime)
    {
        if (!isFinishedCameraInitialMovement)
            return;

        foreach (var manager in liveBoardManagers)
            manager.LiveUpdate();
        if (IsRestAwaited)
            turnEndCheckTime -= deltaTime;
        if (turnEndCheckTime > 0 && !isCheckRequested)
            return;

        isCheckRequested = false;
        turnEndCheckTime = TurnEndCheckDelay;
        CheckTurnEnd();
    }

    /// <summary>Has the board checked for its rest at the next update, not within the notice that tells of an end.</summary>
    public void RequestCheck() => isCheckRequested = true;

    public void UpdateDeferredManagers()
    {
        foreach (var manager in deferredBoardManagers)
            manager.DeferredUpdate();
    }

    /// <summary>Starts the turn of a swap that makes a match. A turn that is still settling merges into it.</summary>
    public void StartPlayerTurn()
    {
        MarkPlayerTurn();
        if (isTurnFinalizing)
            board.RaiseTurnInterrupted();
        isTurnFinalizing = true;

        if (IsInProgress)
        {
            StopSettling();
            board.CookiesManager?.ProcessCookies();
        }
        ProcessTurn();
        board.EndTurnInfo.Reset();
    }

    /// <summary>The next rest is reported as the end of a real turn.</summary>
    public void MarkPlayerTurn()
    {
        isPlayerTurnMade = true;
        isFakeTurn = false;
        foreach (var cell in board.Cells())
            cell.Content?.FallModule.ForgetSlides();
    }

    /// <summary>The next rest runs the end-of-turn actions even if it has no turn to report.</summary>
    public void RequestEndTurnActions() => areEndTurnActionsDue = true;

    /// <summary>Wakes the board after a change: things fall and match until it is at rest again. Ignored during a reshuffle.</summary>
    public void ProcessTurn()
    {
        if (board.MatchManager.IsShufflingActive)
            return;

        IsInProgress = true;
        board.HintManager.Enabled = false;
        EnableMatching();
        board.FallManager.StartFalling();
    }

    /// <summary>Switches matching on, unless a tutorial or a skipped explosion keeps it off.</summary>
    public void EnableMatching()
    {
        if (!IsExplosionModeDisabled && !Host.IsTutorialProcessed)
            board.MatchManager.Enabled = true;
    }

    /// <summary>Ends the turn if the board has come to rest.</summary>
    public void CheckTurnEnd()
    {
        var info = board.EndTurnInfo;
        info.IsNothingDestroying = !Activity.IsSomethingInProcess;
        info.IsWaitingForTargets = board.TargetManager.IsAnyTargetProcessing;

        // Pieces that have just landed are searched for matches only when the fall ends, and that checks again.
        if (board.FallManager.IsActive)
            return;

        if (info.IsInStatic && !board.FallManager.CheckIsInActive() && !Activity.IsAnyCellMoving)
            EndTurn();
    }

    /// <summary>
    /// Starts the check for a change of level part or a reshuffle, replacing one that is running. Without moves or during a tutorial it
    /// stays due until there are moves, or the tutorial is over.
    /// </summary>
    public void StartEndTurnActionsRoutine()
    {
        endTurnActionsRoutine?.Stop();
        areEndTurnActionsDue = !AreEndTurnActionsAllowed;
        if (!areEndTurnActionsDue)
            endTurnActionsRoutine = board.StartRoutine(RunEndTurnActions());
    }

    void StopSettling()
    {
        IsInProgress = false;
        board.MatchManager.ClearPossibleMatchInfos();
    }

    void EndTurn()
    {
        // The cookies' walk belongs to the turn, which ends at a later check.
        if (board.CookiesManager is { AreCookiesNeedToMove: true } cookies)
        {
            IsInProgress = true;
            cookies.ProcessCookies();
            return;
        }

        StopSettling();
        if (board.IsNoMoreMoves || board.TargetManager.AreAllTargetsDone)
            Host.ForcePass();

        board.HintManager.Enabled = true;
        if (isPlayerTurnMade || board.TargetManager.AreAllTargetsDone)
            ReportTurn();
        else if (areEndTurnActionsDue && CanStartEndTurnActions)
            StartEndTurnActionsRoutine();
    }

    void ReportTurn()
    {
        var wasFakeTurn = isFakeTurn;
        isPlayerTurnMade = false;
        isTurnFinalizing = false;
        isFakeTurn = false;
        board.RaiseTurnEnded(wasFakeTurn);
        Match3Manager.Instance.SendTurnEnded(wasFakeTurn);
        StartEndTurnActionsRoutine();
    }

    IEnumerator<Wait> RunEndTurnActions()
    {
        board.AreLevelTurnActionsBeingProcessed = true;
        while (board.Parts.IsCameraMoving)
            yield return Wait.ForFrame;

        // The change starts these actions anew when it is over.
        if (board.Parts.IsChangeDue)
        {
            board.Parts.Change();
            yield break;
        }

        board.MatchManager.ShuffleIfNeeded();

        // Reshuffled pieces may slide on, and take the new move with them.
        areEndTurnActionsDue |= board.MatchManager.IsShuffleRequestedOrActive;
        while (board.MatchManager.IsShuffleRequestedOrActive)
            yield return Wait.ForFrame;

        board.AreLevelTurnActionsBeingProcessed = false;
        ProcessTurn();
        Host.InputEnable(board);
    }
}
