using System.Numerics;
using Engine;
using Engine.Text;
using Modules.Match3;
using Modules.Saving;
using Modules.Scheduling;
using Quenlith.Kit;
using Quenlith.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>
/// A lesson within a level: a hint, a spotlight and a pointer. <see cref="Match3TutorialManager"/> requests it, tries to run it, and
/// ends it by a pass, a skip or a forced pass, of which only the first continues a chain.
/// </summary>
public abstract class Tutorial : Component
{
    public const string TutorialPrefix = "tutorial_";

    /// <summary>The unique id by which the stored key, chains and bindings refer to it.</summary>
    public int id;

    public int levelNumber;

    /// <summary>The seed that its level must have; negative for any.</summary>
    public int fixedLevelSeed = -1;

    /// <summary>The next link of a chain, requested when this one is passed.</summary>
    public Tutorial? nextTutorial;

    public TutorialRunType runType;

    /// <summary>Whether it may be shown as soon as nothing falls or matches, before the turn has ended.</summary>
    public bool isNeedEarlyActivation;

    public bool canRunByOrder = true;

    /// <summary>Whether it runs in every play of its level.</summary>
    public bool canRepeatOnLevel;

    /// <summary>Whether it survives a new turn.</summary>
    public bool isRequired;

    /// <summary>Whether the manager may choose it; the later links of a chain are only asked for by the link before.</summary>
    public bool isAutoRunable = true;

    /// <summary>Whether the board takes no input from the request until it is shown.</summary>
    public bool isForceWaitForShow = true;

    /// <summary>Whether the pieces that it doesn't use are frozen.</summary>
    public bool isBlockInput;

    /// <summary>Seconds for which the kinds without a move ignore touches at first.</summary>
    public float blockTouchTime = 1;

    public bool isSkipByFadeClick;
    public bool isSkipByHintButton;
    public TutorialHint? tutorialHintTemplate;
    public string tutorialText = "";
    public Vector3 constOffset;
    public Vector2 constSizeOffset;
    public bool isNeedFade;

    /// <summary>Null for the spotlight's own colours.</summary>
    public FadeColorSettings? fadeColorSettings;

    public ComposeHighlighter highlighter = new();

    protected Action? externalCompleteCallback;
    Action? userInputAction;
    SchedulerTask? blockTask;
    bool isRequested;

    /// <summary>Raised with the id of the next link.</summary>
    public event Action<int>? RunFollowTutorial;

    /// <summary>When a requested tutorial is shown.</summary>
    public enum TutorialRunType
    {
        None = 0,
        StartTurn = 1,
        EndTurn = 2,
    }

    public new int Id => id;

    public int LevelNumber => levelNumber;

    public int FixedLevelSeed => fixedLevelSeed;

    public bool IsAutoRunable => isAutoRunable;

    public bool IsRequired => isRequired;

    public bool IsNeedEarlyActivation => isNeedEarlyActivation;

    public TutorialRunType RunType => runType;

    public TutorialState State { get; protected set; }

    public string TutorialSaveKey => TutorialPrefix + id;

    /// <summary>Passed during the current play of the level.</summary>
    public bool IsPassedInLevel { get; set; }

    /// <summary>Only the last link of a chain is stored; when it is passed, so are the earlier links.</summary>
    public bool IsPassed
    {
        get => CustomPlayerPrefs.GetBool(TutorialSaveKey) || nextTutorial is { IsPassed: true };
        set
        {
            if (!value)
                CustomPlayerPrefs.SetBool(TutorialSaveKey, false, false);
            else if (nextTutorial is null)
                ForceSavePassedState();
        }
    }

    public virtual bool CanRun => !IsPassedInLevel && (canRepeatOnLevel || !IsPassed);

    protected TutorialHint? Hint { get; private set; }

    /// <summary>The finger or arrow, while one is shown.</summary>
    protected TutorialNotifier? Pointer { get; private set; }

    protected bool IsOnItsLevel => StatisticsManager.GetLevelNumber() == levelNumber;

    protected static Board Board => Match3Manager.Instance.Board!;

    protected static Match3GameScreen Match3Screen => TarvoMatch3ExternalManager.Instance.Match3GameScreen!;

    public void SetExternalCompleteCallback(Action callback) => externalCompleteCallback = callback;

    public void RunRequest()
    {
        if (!CanRun)
            return;

        isRequested = true;
        State = TutorialState.Waiting;
        if (isForceWaitForShow)
            Board.IsActiveInput = false;
    }

    public void AbortRunRequest()
    {
        if (!isRequested)
            return;

        isRequested = false;
        State = TutorialState.None;
        if (isForceWaitForShow)
            Board.IsActiveInput = true;
    }

    /// <summary>Shows the tutorial if it can run and has something to show. The callback is what a skip does.</summary>
    public bool TryRun(Action onFinishCallback)
    {
        if (State == TutorialState.Run)
            return false;

        AbortRunRequest();
        if (!CanRun || !TryShow(onFinishCallback))
            return false;

        State = TutorialState.Run;
        return true;
    }

    /// <summary>Passes the tutorial: the player has done what it asked for.</summary>
    public void Pass(Action? callback)
    {
        Skip(callback);
        if (nextTutorial is not null)
            RunFollowTutorial?.Invoke(nextTutorial.id);
    }

    public void Skip(Action? callback)
    {
        ForcePass();
        callback?.Invoke();
    }

    /// <summary>Removes hint, pointer and spotlight, unfreezes the board, and marks the tutorial as passed.</summary>
    public virtual void ForcePass()
    {
        if (blockTask is not null)
            Board.IsActiveInput = true;
        if (isBlockInput)
            Board.Foreach(cell => PieceIn(cell)?.UpdateMoveProperties());
        if (isNeedFade)
            FadeManager.InstanceIfExist?.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: false, settings: fadeColorSettings);
        Release();
        IsPassedInLevel = true;
        IsPassed = true;
    }

    /// <summary>Cleans up when the level is unloaded under it, without touching the board or marking it as passed.</summary>
    public void PrepareToDestroy()
    {
        Release();
        FadeManager.InstanceIfExist?.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: true);
    }

    /// <summary>Resets the state of the play that has ended.</summary>
    public void DropState() => IsPassedInLevel = false;

    /// <summary>Shows hint, spotlight and pointer; false, with nothing shown, when the board offers nothing to explain.</summary>
    protected abstract bool TryShow(Action onFinishCallback);

    /// <summary>Stops its tasks and subscriptions and removes hint and pointer. The board may be gone already.</summary>
    protected virtual void Release()
    {
        if (blockTask is not null)
            Scheduler.InstanceIfExist?.UnscheduleTask(blockTask);
        blockTask = null;
        isRequested = false;
        State = TutorialState.None;
        SetUpInputHandlers(subscribe: false, null);
        highlighter.Clear();
        DestroyHint();
        Pointer?.Owner.Destroy();
        Pointer = null;
    }

    protected void CreatePointer(TutorialNotifier? template) => Pointer = template?.Instantiate(Match3Screen.Transform);

    /// <param name="patternRect">The zone of the interface's world that the hint must leave free.</param>
    protected void ShowTutorialHint(Rect patternRect)
    {
        Hint = tutorialHintTemplate?.Instantiate(Match3Screen.TutorialHintRoot);
        if (Hint is null)
            return;

        Hint.Initialize(tutorialText, CompleteText, isSkipByHintButton);
        FitTutorialHint(Hint, patternRect);
        KeepOffHeroine(Hint);
    }

    protected void DestroyHint()
    {
        Hint?.Owner.Destroy();
        Hint = null;
    }

    /// <summary>Edits the hint's translated text.</summary>
    protected virtual void CompleteText(Label text) { }

    /// <summary>Puts the hint in the middle of the board, or where it would cover the zone, below it or else above it.</summary>
    protected virtual void FitTutorialHint(TutorialHint hint, Rect patternRect)
    {
        hint.RootRectTransform.Size += constSizeOffset;
        hint.SetPosition(BoardSpace.ToInterface(Board.GetBoardEdges(isInactiveCellIncluding: false).Center));
        var place = hint.WorldRect;
        var screen = Match3Screen.Rect().WorldRect();
        if (!place.Overlaps(patternRect))
            hint.SetLocalShift(constOffset);
        else if (place.Height <= patternRect.Min.Y - screen.Min.Y)
            hint.SetLocalShift(constOffset + Vector3.UnitY * (patternRect.Min.Y - place.Max.Y));
        else if (place.Height <= screen.Max.Y - patternRect.Max.Y)
            hint.SetLocalShift(constOffset + Vector3.UnitY * (patternRect.Max.Y - place.Min.Y));
    }

    protected void FadeIn()
    {
        if (!isNeedFade)
            return;

        highlighter.ApplyHighlighteZoneToFade();
        FadeManager.Instance.FadeIn(settings: fadeColorSettings);
    }

    /// <summary>Stops the idle hint and switches the board's matching off, or both back on.</summary>
    protected static void SetBoardHelpers(bool isEnabled)
    {
        Board.HintManager.HideHint(isImmediately: true);
        Board.HintManager.Enabled = isEnabled;
        Board.MatchManager.Enabled = isEnabled;
    }

    /// <summary>With <see cref="isBlockInput"/>, freezes all pieces except these until the tutorial ends.</summary>
    protected void BlockTouch(params BoardObject?[] freePieces)
    {
        if (!isBlockInput)
            return;

        foreach (var cell in Board.Cells())
            if (PieceIn(cell) is { } piece && !freePieces.Contains(piece))
                piece.MoveModule.Enabled = false;
    }

    /// <summary>Ignores the board, the spotlight and the hint for a moment, so that a stray touch doesn't end the tutorial unread.</summary>
    protected void BlockTouchForTime(Action? callback)
    {
        SetUpInputHandlers(subscribe: false, null);
        Board.IsActiveInput = false;
        blockTask = Scheduler.Instance.CallMethodWithDelay(this, Unblock, blockTouchTime, false);

        void Unblock()
        {
            blockTask = null;
            SetUpInputHandlers(subscribe: true, callback);
            Board.IsActiveInput = true;
        }
    }

    /// <param name="action">What a press on the spotlight or a skip of the hint does, where those are allowed.</param>
    protected void SetUpInputHandlers(bool subscribe, Action? action)
    {
        userInputAction = action;
        Hint?.OnSkipClicked -= TutrialButton_SkipClick;
        FadeManager.InstanceIfExist?.OnFadeClicked -= FadeManager_OnFadeClicked;
        if (!subscribe)
            return;

        Hint?.OnSkipClicked += TutrialButton_SkipClick;
        FadeManager.Instance.OnFadeClicked += FadeManager_OnFadeClicked;
    }

    /// <summary>A hint that would cover her face is narrowed to the room beside her. Its lower edge stays.</summary>
    static void KeepOffHeroine(TutorialHint hint)
    {
        const float Gap = 2;
        var place = hint.WorldRect;
        var head = HeroineLayout.Head;
        if (!place.Overlaps(head))
            return;

        hint.SetWidth(Match3Screen.Rect().WorldRect().Max.X - head.Max.X - 2 * Gap);
        hint.SetLocalShift(new Vector3(new Vector2(head.Max.X + Gap, place.Min.Y) - hint.WorldRect.Min, 0));
    }

    static BoardObject? PieceIn(Cell cell) => cell.Spawner is null ? cell.Content : null;

    void ForceSavePassedState()
    {
        CustomPlayerPrefs.SetBool(TutorialSaveKey, true, false);
        Match3TutorialManager.TutorialStateChanged();
    }

    void TutrialButton_SkipClick()
    {
        if (!isSkipByHintButton)
            return;

        AudioManager.PlayIfNamed(Sounds.Click);
        ForceSavePassedState();
        userInputAction?.Invoke();
    }

    void FadeManager_OnFadeClicked()
    {
        if (isSkipByFadeClick)
            userInputAction?.Invoke();
    }
}
