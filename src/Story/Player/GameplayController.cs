using Engine;

namespace Modules.Story;

/// <summary>
/// Plays a script state by state: enters the state, waits for its motions and for the reader, and follows its link. All that is
/// seen or touched goes through the presentation of the <see cref="IGameplayArea"/> beside it.
/// </summary>
public class GameplayController : Component
{
    /// <summary>The index that is reported when the reader continues without choosing an answer.</summary>
    public const int NoAnswer = -1;

    protected readonly Dictionary<string, StateData> stateSequence = [];
    protected readonly Dictionary<StateData, SceneData> stateScenes = [];
    protected readonly Stack<string> playedStates = [];

    protected StateData? previousState;
    protected StateData currentState = new();

    IGameplayArea? gameplayArea;
    Routine? playRoutine;

    /// <summary>
    /// Raised when a state has been entered and its motions have started: the previous state, this one, and the seconds they take.
    /// </summary>
    public event Action<StateData?, StateData, float>? PlayStateStarted;

    /// <summary>Raised when the reader has picked an answer or an outfit: the state's name, all its answers, and the index.</summary>
    public event Action<string, IReadOnlyList<AnswerData>, int>? AnswerChosen;

    public event Action<float>? OnControllerUpdate;

    public IReadOnlyDictionary<string, StateData> StateSequence => stateSequence;

    public IReadOnlyDictionary<StateData, SceneData> StateScenes => stateScenes;

    GameplayAreaController Area => (gameplayArea ??= Get<IGameplayArea>()).GameplayAreaController;

    /// <exception cref="ArgumentException">Two states have the same name.</exception>
    public void Initialize(ScriptData story)
    {
        stateSequence.Clear();
        stateScenes.Clear();
        story.ForeEachState((scene, _, state) =>
        {
            stateSequence.Add(state.Name!, state);
            stateScenes.Add(state, scene);
        });
    }

    /// <summary>Starts at a state, which has been entered when this returns.</summary>
    /// <exception cref="KeyNotFoundException">The script has no such state.</exception>
    public void Play(string state)
    {
        var first = stateSequence[state];
        playRoutine?.Stop();
        playRoutine = StartRoutine(PlayFrom(first));
    }

    public void Stop()
    {
        if (playRoutine is null)
            return;

        Area.HideBubble(withClear: true);
        playRoutine.Stop();
        playRoutine = null;
        StorySpeed.Set(StorySpeed.Normal);
    }

    public void ClearPlayedStates() => playedStates.Clear();

    public AnswerNotificationData? ChooseAnswer<T>(string state, IReadOnlyList<T> answers, int answerIndex) where T : AnswerData
    {
        AnswerChosen?.Invoke(state, answers, answerIndex);
        return answers[answerIndex].answerNotificationData;
    }

    /// <summary>Waits until the screen is covered.</summary>
    public IEnumerator<Wait> ShowTransition(TransitionSettings settings)
    {
        if (settings.time <= 0)
            yield break;

        var isCovered = false;
        Area.ShowTransition(settings, () => isCovered = true);
        yield return Wait.Until(() => isCovered);
    }

    public void HideTransition(TransitionSettings settings)
    {
        if (settings.time >= 0)
            Area.HideTransition(settings, static () => { });
    }

    protected override void OnFrame(float deltaTime) => OnControllerUpdate?.Invoke(deltaTime);

    IEnumerator<Wait> PlayFrom(StateData state)
    {
        StateData? previous = null;
        while (true)
        {
            var motionTime = Enter(previous, state);
            if (motionTime != 0 && previous is not null)
                yield return Wait.For(motionTime);

            FinishMotions(state);
            yield return Wait.For(state.switchStateDelay);

            var step = AskReader(state);

            // A paused story stays where it is, or its transition would cover the popup that has paused it.
            yield return Wait.Until(() => !step.waitForPlayer && Time.Scale > 0);

            if (Leave(state, step.nextState) is not { } next)
            {
                Area.EndStory();
                yield break;
            }

            var covering = ShowTransition(TransitionBetween(state, next).showTransitionSettings);
            while (covering.MoveNext())
                yield return covering.Current;

            playedStates.Push(state.Name!);
            previous = state;
            state = next;
        }
    }

    /// <summary>Returns the duration of the state's motions in seconds.</summary>
    float Enter(StateData? previous, StateData state)
    {
        StorySpeed.Set(StorySpeed.Normal);
        previousState = previous;
        currentState = state;
        if (!IsSameScene(previous, state))
            SetUpScene(state);
        HideTransition(TransitionBetween(previous, state).hideTransitionSettings);

        if (state.bubbleData.bubbleAppearType == BubbleAppearType.OnRun)
            Area.TalkCharacter(state);

        var motionTime = 0f;
        Area.MoveSceneObjects(state, ref motionTime);
        Area.MoveCamera(state.camera, ref motionTime);
        PlayStateStarted?.Invoke(previous, state, motionTime);
        Area.AllowForceSkip(true, state.stateSkipSettings);
        return motionTime;
    }

    void SetUpScene(StateData state)
    {
        Area.SetSceneObjects(stateScenes[state]);
        Area.PlaceSceneObjects(state);
        Area.PlaceCamera(state.camera);
        Area.HideUiElements();
    }

    void FinishMotions(StateData state)
    {
        StorySpeed.Set(StorySpeed.Normal);
        Area.AllowForceSkip(false, state.stateSkipSettings);
        if (state.bubbleData.bubbleAppearType == BubbleAppearType.Standart)
            Area.TalkCharacter(state);
        Area.AnimateObjects(state);
    }

    Step AskReader(StateData state)
    {
        var bubble = state.bubbleData;
        if (HidesAs(bubble, BubbleDisappearType.Skippable))
            Area.HideBubble(withClear: false);

        var staysUntilTap = bubble.Replics.Current != "" && bubble.bubbleDisappearType == BubbleDisappearType.Standart;
        var step = new Step
        {
            nextState = state.defaultStateLink,
            waitForPlayer = bubble.Answers.Count > 0 || state.HasWardrobe || staysUntilTap || state.waitForTap,
        };
        if (state.HasWardrobe)
            Area.ShowWardrobe(state.wardrobeSettings!, (_, index, link) => TakeResult(state, step, index, link));
        else if (step.waitForPlayer)
            Area.ShowAnswerPanel(state, (_, index, link) => TakeResult(state, step, index, link));
        return step;
    }

    void TakeResult(StateData state, Step step, int index, string? link)
    {
        // Of two buttons pressed in quick succession only the first counts.
        if (!step.waitForPlayer)
            return;

        step.nextState = link;
        step.waitForPlayer = false;
        var answers = state.bubbleData.Answers.Count == 0 && state.HasWardrobe ? state.wardrobeSettings!.TransferDatas : state.bubbleData.Answers;
        if (index == NoAnswer || answers.Count == 0)
            return;

        if (ChooseAnswer(state.Name!, answers, index) is { } notification && playRoutine is not null)
            Area.ShowAnswerNotifications(notification);
    }

    /// <summary>Returns the next state, or null if the story ends.</summary>
    StateData? Leave(StateData state, string? link)
    {
        if (link == state.Name || Find(link) is not { } linked)
            return null;

        if (HidesAs(state.bubbleData, BubbleDisappearType.Standart))
            Area.HideBubble(withClear: false);

        StateData? next = linked;
        Area.ChoiceWasSelected(linked.bubbleData.Answers, (_, redirect) => next = Find(redirect));
        if (next is not null && state.bubbleData.replicaType == ReplicaType.Phone && next.bubbleData.replicaType != ReplicaType.Phone)
            Area.HideBubble(withClear: true);
        return next;
    }

    StateData? Find(string? link) => string.IsNullOrEmpty(link) ? null : stateSequence.GetValueOrDefault(link);

    bool IsSameScene(StateData? previous, StateData state) => previous is not null && stateScenes[previous] == stateScenes[state];

    TransitionPairSettings TransitionBetween(StateData? previous, StateData state) =>
        IsSameScene(previous, state) ? state.transitionSettings : stateScenes[state].transitionSettings;

    /// <summary>Phone lines stay in their list until a state of another kind follows.</summary>
    static bool HidesAs(BubbleData bubble, BubbleDisappearType type) =>
        bubble.replicaType != ReplicaType.Phone && bubble.bubbleDisappearType == type && bubble.Replics.Current != "";

    /// <summary>What one state waits for; a result that arrives late still goes to its own state.</summary>
    sealed class Step
    {
        internal string? nextState;
        internal bool waitForPlayer;
    }
}
