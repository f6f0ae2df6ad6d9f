using Engine;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>
/// Decides which level tutorial runs at which moment of a turn. One is requested when a move is spent and shown when that turn has
/// ended; the first of a level is shown after the goals. Only one is processed at a time.
/// </summary>
public sealed class Match3TutorialManager
{
    public const string MainTutorialsPath = "Tutorials";

    const int RandomSeed = -1;

    static readonly Static<Match3TutorialManager?> instance = new(() => null);
    static readonly Static<Action?> runRequested = new(() => null);
    static readonly Static<Action?> stateChanged = new(() => null);

    List<Tutorial>? gameplayTutorials;
    bool isTutorialBlocked;

    /// <summary>Raised when a tutorial that can run is about to be tried. It may still find nothing to show.</summary>
    public static event Action TutorialRunRequested { add => runRequested.Value += value; remove => runRequested.Value -= value; }

    /// <summary>Raised when a tutorial has been stored as passed.</summary>
    public static event Action TutorialStateOnChanged { add => stateChanged.Value += value; remove => stateChanged.Value -= value; }

    public static Match3TutorialManager Instance => instance.Value ??= new Match3TutorialManager();

    /// <summary>The tutorial that is requested or running.</summary>
    public Tutorial? CurrentTutorial
    {
        get;
        private set
        {
            field = value;
            if (Session.Board is not { } board || !board.IsAlive())
                return;

            board.HintManager.Enabled = value is null;
            board.GravitationManager.Enabled = value is null;
        }
    }

    public bool IsTutorialProcessed => CurrentTutorial is not null;

    /// <summary>
    /// No tutorial starts outside an undecided level, nor over a popup, behind which the board plays on. The setter changes only the
    /// host's own block, which holds during a level's introduction.
    /// </summary>
    public bool IsTutorialBlocked
    {
        get => isTutorialBlocked || !IsLevelUndecided || !AreSwitchedOn || UiManager.Instance.IsAnyPopupOpen;
        set => isTutorialBlocked = value;
    }

    /// <summary>Whether a tutorial of this level has yet to be shown.</summary>
    public bool IsAnyTutorialDue => AreSwitchedOn && GameplayTutorials.Exists(tutorial => tutorial.IsAutoRunable && tutorial.CanRun);

    /// <summary>In the order in which they are tried.</summary>
    public List<Tutorial> GameplayTutorials => gameplayTutorials ??= LoadTutorials();

    static Match3Manager Session => Match3Manager.Instance;

    static bool IsLevelUndecided => Session is { IsGameInProcess: true, State: GameFlowState.InProcess };

    static bool AreSwitchedOn =>
        StatisticsManager.Instance.AreMatch3TutorialsEnabled
        && Match3LevelsManager.InstanceIfExist is { EditorLevel: null, ExternalManager.ActiveBranch: LevelsLibrary.BranchMain };

    public static void TutorialStateChanged() => stateChanged.Value?.Invoke();

    /// <summary>Requests the given tutorial or the first that can run. One that is processed already ends instead, unless it is required.</summary>
    public void TutorialRunRequest(Tutorial? forceTutorial)
    {
        if (CurrentTutorial is { IsRequired: false })
            ForcePass();
        else if (!IsTutorialProcessed && !IsTutorialBlocked)
            Request(forceTutorial ?? GameplayTutorials.Find(tutorial => tutorial.IsAutoRunable && tutorial.CanRun));
    }

    /// <summary>Shows the requested tutorial, or withdraws it if it has nothing to show. Early means before the turn has ended.</summary>
    public void RunTutorial(bool isEarlyActivation)
    {
        if (CurrentTutorial is not { } requested)
        {
            if (!isEarlyActivation)
                TryRunTutorials();
        }
        else if (requested.State != TutorialState.Run && (!isEarlyActivation || requested.IsNeedEarlyActivation) && !TryRun(requested))
        {
            ForcePass();
        }
    }

    /// <summary>Shows the first tutorial that has something to show now.</summary>
    public bool TryRunTutorials() =>
        !IsTutorialBlocked && !IsTutorialProcessed && GameplayTutorials.Exists(tutorial => tutorial.IsAutoRunable && TryRun(tutorial));

    /// <summary>Any match passes the running tutorial.</summary>
    public void ProcessMatch()
    {
        if (CurrentTutorial is { State: TutorialState.Run } running)
            running.Pass(() => CurrentTutorial = null);
    }

    /// <summary>Ends the running tutorial as passed. One that was never shown is only withdrawn, and gives the input back.</summary>
    public void ForcePass()
    {
        if (CurrentTutorial is not { } current)
            return;

        if (current.State == TutorialState.Run)
            current.ForcePass();
        else
            current.AbortRunRequest();
        CurrentTutorial = null;
    }

    /// <summary>Whether it was passed in the current play of the level.</summary>
    public bool IsTutorialPassed(int tutorialId) => GameplayTutorials.Exists(tutorial => tutorial.Id == tutorialId && tutorial.IsPassedInLevel);

    /// <summary>The seed that the tutorials of the player's level rely on, in every attempt; -1 for any.</summary>
    public int GetNeededLevelSeed() =>
        OfLevel(StatisticsManager.GetLevelNumber()).FirstOrDefault(tutorial => tutorial.FixedLevelSeed >= 0)?.FixedLevelSeed ?? RandomSeed;

    /// <summary>A tool is free on the level that teaches it.</summary>
    public bool IsInLevelBoosterInfinit(int levelNumber, InLevelBoosterType boosterType) =>
        OfLevel(levelNumber).OfType<InLevelBoosterTutorial>().FirstOrDefault()?.InLevelBoosterType == boosterType;

    /// <summary>The level that teaches the tool; -1 when none does.</summary>
    public int FetchLevelWithTutorialForInLevelBooster(InLevelBoosterType type) =>
        GameplayTutorials.OfType<InLevelBoosterTutorial>().FirstOrDefault(tutorial => tutorial.InLevelBoosterType == type)?.LevelNumber ?? -1;

    /// <summary>None while tutorials are switched off.</summary>
    public IEnumerable<Tutorial> OfLevel(int levelNumber) =>
        AreSwitchedOn ? GameplayTutorials.Where(tutorial => tutorial.LevelNumber == levelNumber) : [];

    List<Tutorial> LoadTutorials()
    {
        var tutorials = Resources.LoadAll<Tutorial>(MainTutorialsPath).ConvertAll(template => template.Instantiate(Session.Transform));
        foreach (var tutorial in tutorials)
            tutorial.RunFollowTutorial += Tutorial_OnRunFollowTutorial;
        Session.OnM3SceneUnloaded += DropTutorialsState;
        return tutorials;
    }

    void Request(Tutorial? tutorial)
    {
        if (tutorial is null)
            return;

        CurrentTutorial = tutorial;
        tutorial.RunRequest();
        if (tutorial.RunType == Tutorial.TutorialRunType.StartTurn)
            RunTutorial(isEarlyActivation: false);
    }

    bool TryRun(Tutorial tutorial)
    {
        if (tutorial.CanRun)
            runRequested.Value?.Invoke();
        if (!tutorial.TryRun(ProcessSkipButton))
            return false;

        CurrentTutorial = tutorial;
        tutorial.SetExternalCompleteCallback(ForcePass);
        return true;
    }

    void ProcessSkipButton()
    {
        if (CurrentTutorial is not { State: TutorialState.Run } running)
            return;

        running.Skip(() => CurrentTutorial = null);
        TutorialRunRequest(null);
        RunTutorial(isEarlyActivation: false);
    }

    void Tutorial_OnRunFollowTutorial(int tutorialId)
    {
        if (!IsTutorialBlocked)
            TutorialRunRequest(GameplayTutorials.Find(tutorial => tutorial.Id == tutorialId));
    }

    void DropTutorialsState()
    {
        CurrentTutorial?.PrepareToDestroy();
        CurrentTutorial = null;
        GameplayTutorials.ForEach(tutorial => tutorial.DropState());
    }
}
