using Modules.Match3.Data;
using Modules.Match3.Sounds;
using Modules.Singletons;

namespace Modules.Match3;

/// <summary>
/// The session of one level at a time: seeds and builds it, counts its moves, checks for a win or loss at the end of each turn and
/// notifies the game. It outlives the match-3 scene.
/// </summary>
public sealed class Match3Manager : SingletonComponent<Match3Manager>
{
    LevelData? levelData;
    int movesLeft;
    Match3SceneManager? cachedMatch3SceneManager;

    public event Action<Match3SceneManager>? OnM3SceneLoaded;

    public event Action? OnM3SceneUnloaded;

    /// <summary>Raised when the level has been built on the board.</summary>
    public event Action<LevelData>? LevelLoaded;

    /// <summary>Raised with the new value and whether it increased.</summary>
    public event Action<int, bool>? MovesLeftChanged;

    /// <summary>Raised when a collected board object has reached its goal slot.</summary>
    public event Action<ITarget>? TargetsUpdated;

    /// <summary>Raised when the level is lost, with whether it may be continued and a callback for the game's decision.</summary>
    public event Action<bool, Action<bool>>? OutOfMoves;

    public event Action? LevelCompleted;

    public event Action? OnShuffleStarted;

    public event Action<InLevelBoosterType>? OnInLevelBoosterUsed;

    public event Action? OnResetInLvlBooster;

    /// <summary>Raised when a debug command asks for the next level of the branch.</summary>
    public event Action<string>? OnIncrementLevelContextMenuClick;

    /// <summary>Keeps its last value until the next match-3 scene comes up.</summary>
    public GameFlowState State { get; set; }

    /// <summary>Setting it needs a loaded scene, and always raises <see cref="MovesLeftChanged"/>.</summary>
    public int MovesLeft
    {
        get => movesLeft;
        set
        {
            var isIncreased = value > movesLeft;
            if (isIncreased)
                MovesPurchased += value - movesLeft;
            movesLeft = value;
            LoadedBoard.IsNoMoreMoves = value <= 0;
            MovesLeftChanged?.Invoke(value, isIncreased);
        }
    }

    /// <summary>The player's moves, and those turned into boosters after a win.</summary>
    public int MovesMake { get; set; }

    /// <summary>All moves added since the level was loaded.</summary>
    public int MovesPurchased { get; private set; }

    /// <summary>
    /// Whether the player could use more moves. False on a board that has no possible move and that no reshuffle can mend: there the
    /// game must not sell any.
    /// </summary>
    public bool CanUseMoreMoves => LoadedBoard is var board && (board.Parts.IsChangeDue || board.MatchManager.CanPlayGoOn);

    /// <summary>Switches on the speed keys for a level from the editor.</summary>
    public bool IsEnabledInputProcessing { get; set; }

    /// <summary>Null while no match-3 scene is loaded.</summary>
    public Board? Board => cachedMatch3SceneManager?.Board;

    public bool IsGameInProcess => cachedMatch3SceneManager is not null;

    public InitialRocketBoosterMode InitialRocketBoosterMode => levelData?.InitialRocketBoosterMode ?? InitialRocketBoosterMode.Any;

    public Match3LevelsManager CachedMatch3LevelsManager => field ??= Match3LevelsManager.Instance;

    Match3ExternalManager Host => CachedMatch3LevelsManager.ExternalManager;

    Board LoadedBoard => Board ?? throw new InvalidOperationException("There is no board; load the match-3 scene first.");

    bool AreAllTargetsDone => LoadedBoard.TargetManager.AreAllTargetsDone;

    /// <summary>Builds the level in the loaded scene, with a fresh seed for a negative one. Ignored while a level is loaded.</summary>
    public void LoadLevel(LevelData data, int seed)
    {
        if (levelData is not null)
            return;

        SeedLevel(seed);
        levelData = data;
        MovesLeft = data.MaxMoves;
        MovesMake = 0;
        MovesPurchased = 0;

        LoadedBoard.CreateCells(data, new SpawnData(data.SpawnChances!, useDefaultData: true), forceShowSpawner: false);
        LoadedBoard.InitGameplay(data);
        LevelLoaded?.Invoke(data);
    }

    /// <summary>Lets the level go on. What the end of the last turn left out for want of moves, such as a reshuffle, follows by itself.</summary>
    public void AddExtraMoves(int movesCount)
    {
        MovesLeft += movesCount;
        State = GameFlowState.InProcess;
    }

    /// <summary>Arms a tool, or none.</summary>
    public void InLevelBoosterChanged(InLevelBoosterType newType) => LoadedBoard.BoostersManager.SelectedInLvlBoosterType = newType;

    /// <summary>The player's own match costs a move; cascades cost nothing.</summary>
    public void SendMatched(MatchInitiator matchInitiator)
    {
        if (State != GameFlowState.InProcess)
            return;

        if (matchInitiator == MatchInitiator.PlayerInput && movesLeft > 0)
            SpendMove();
        DisableInputIfLevelIsOver();
    }

    public void SendObjectTaken(BoardObject boardObject)
    {
        TargetsUpdated?.Invoke(boardObject);
        DisableInputIfLevelIsOver();
    }

    /// <summary>Checks for a win or loss after a turn has fully settled.</summary>
    public void SendPostProcessTargets(TurnState turnState)
    {
        if (turnState is not (TurnState.Final or TurnState.Fake))
            return;

        Host.InputDisable(this);
        CheckLevelEnd();
        if (turnState == TurnState.Final)
            Host.TurnEndProcessing();
    }

    public void SendTurnEnded(bool isFakeTurn) => Host.TurnEndProcessing();

    public void SendFallEnded(bool isNothingMatching) => Host.FallEndProcessing(isNothingMatching);

    /// <summary>Reports that a move left at the win has become a booster.</summary>
    public void SendEndLevelBoosterGenerated()
    {
        MovesLeft--;
        MovesMake++;
    }

    public void SendInLevelBoosterUsed(InLevelBoosterType type) => OnInLevelBoosterUsed?.Invoke(type);

    public void SendResetInLvlBooster() => OnResetInLvlBooster?.Invoke();

    public void ShuffleStarted() => OnShuffleStarted?.Invoke();

    /// <summary>The level is lost at once, and only once however often the board tries.</summary>
    public void SendShufflingFailed()
    {
        if (State == GameFlowState.InProcess)
            LoseGame(forceLose: true);
    }

    public void CheckLevelEnd()
    {
        if (State != GameFlowState.InProcess)
            return;

        if (AreAllTargetsDone)
            WinGame(isOutOfMoves: movesLeft == 0);
        else if (movesLeft == 0)
            LoseGame(forceLose: false);
    }

    public void WinGame(bool isOutOfMoves)
    {
        State = GameFlowState.LevelCompleted;
        Host.StopMusic();
        Host.PlayAudioClip(SoundsLibrary.Library.Match3Win);
        Host.InputEnable(this);
        Host.CheckLevelEndAction(isOutOfMoves, levelData!);
        LevelCompleted?.Invoke();
    }

    /// <summary>A forced loss cannot be continued with more moves.</summary>
    public void LoseGame(bool forceLose)
    {
        State = forceLose ? GameFlowState.LevelFailed : GameFlowState.NoMoreTurns;
        Host.InputEnable(this);
        OutOfMoves?.Invoke(!forceLose, isContinued =>
        {
            if (!forceLose)
                State = isContinued ? GameFlowState.InProcess : GameFlowState.LevelFailed;
        });
    }

    public void IncrementMainLevel_Test() => OnIncrementLevelContextMenuClick?.Invoke(LevelsLibrary.BranchMain);

    public void IncrementTestLevel_Test() => OnIncrementLevelContextMenuClick?.Invoke(LevelsLibrary.BranchTest);

    protected override void OnCreated()
    {
        base.OnCreated();
        Match3SceneManager.IsLoaded += OnSceneLoaded;
        Match3SceneManager.IsUnloaded += OnSceneUnloaded;
    }

    protected override void OnDestroyed()
    {
        Match3SceneManager.IsLoaded -= OnSceneLoaded;
        Match3SceneManager.IsUnloaded -= OnSceneUnloaded;
        base.OnDestroyed();
    }

    void SeedLevel(int seed)
    {
        var levels = CachedMatch3LevelsManager;
        Random.DropSeedOffset();
        if (seed >= 0)
            levels.RandomSeed = seed;
        else if (levels is { EditorLevel: not null, EditorSeed: >= 0 })
            levels.RandomSeed = levels.EditorSeed;
        else
            levels.RandomizeSeed();
    }

    void SpendMove()
    {
        MovesLeft--;
        Host.TurnStartProcessing();
        MovesMake++;
        if (movesLeft == 0 && !AreAllTargetsDone)
            Host.PlayAudioClip(SoundsLibrary.SfxType.TurnsEnd);
    }

    void DisableInputIfLevelIsOver()
    {
        if (movesLeft == 0 || AreAllTargetsDone)
            Host.InputDisable(this);
    }

    void OnSceneLoaded(Match3SceneManager sceneManager)
    {
        cachedMatch3SceneManager = sceneManager;
        State = GameFlowState.InProcess;
        OnM3SceneLoaded?.Invoke(sceneManager);
    }

    void OnSceneUnloaded()
    {
        if (cachedMatch3SceneManager is null)
            return;

        OnM3SceneUnloaded?.Invoke();
        IsEnabledInputProcessing = false;
        levelData = null;
        cachedMatch3SceneManager = null;
    }
}
