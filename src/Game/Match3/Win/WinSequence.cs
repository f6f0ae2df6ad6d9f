using Engine;
using Modules.Match3;
using Modules.Singletons;

namespace Quenlith.Match3;

/// <summary>Runs the chain of states that follows a win. Each shows one popup, and how that closes decides the next state.</summary>
public class WinSequence : SingletonComponent<WinSequence>
{
    public List<WinSequenceInfo> sequenceInfos = [];
    public Dictionary<SequenceState, TransitionInfo> statesPopupDictionary = [];

    /// <summary>States to jump over when another one leads to them.</summary>
    readonly List<SequenceState> forbiddenStates = [];

    WinSequenceInfo? currentSequenceInfo;
    SequenceState currentState;
    Match3Manager match3Manager = null!;

    /// <summary>Raised when a state is entered, before it becomes the current one.</summary>
    public event Action<SequenceState, Match3Manager>? OnStateChanging;

    WinSequenceItemInfo CurrentStep => StepOf(currentState);

    /// <summary>Starts the first chain that reaches up to the level; without one nothing happens.</summary>
    public void StartSequence(int levelNumber, Match3Manager match3Manager)
    {
        Stop();
        this.match3Manager = match3Manager;
        currentSequenceInfo = sequenceInfos.Find(chain => chain.maxLevel >= levelNumber);
        if (currentSequenceInfo?.sequence is [var first, ..])
            ChangeState(first.state);
    }

    public void AddSkipStates(SequenceState state) => forbiddenStates.Add(state);

    protected override void OnEnabled() => Match3BackgroundManager.Destroyed += Stop;

    protected override void OnDisabled() => Match3BackgroundManager.Destroyed -= Stop;

    /// <summary>Forgets the chain too, so that a popup which closes with its level leads nowhere.</summary>
    void Stop()
    {
        StopRoutines();
        currentSequenceInfo = null;
        currentState = SequenceState.None;
        forbiddenStates.Clear();
    }

    void ChangeState(SequenceState state)
    {
        if (state == SequenceState.None)
            return;

        OnStateChanging?.Invoke(state, match3Manager);
        currentState = state;
        if (!CurrentStep.isNeedToHideScreens)
            StartRoutine(ShowPopup());
        else if (Match3BackgroundManager.InstanceIfExist is { } background)
            StartRoutine(background.ShowImageForward(() => StartRoutine(ShowPopup())));
    }

    IEnumerator<Wait> ShowPopup()
    {
        yield return Wait.Until(() => match3Manager.Board is { IsEndLevelSequenceAvailable: true });

        var step = CurrentStep;
        var (sceneName, showType) = statesPopupDictionary[currentState];
        UiManager.Instance.ShowPopup(sceneName, showType, null, new()
        {
            beforeShowCallback = popup =>
                (popup as UiSkippingPopup)?.InitializePopup(step.canBeSkipped, step.delayToSkip, step.isClosingAfterTime, step.secondsToWait),
            beforeHideCallback = EnterNextState,
        });
    }

    void EnterNextState(UiControl hidingPopup)
    {
        if (hidingPopup is not UiSkippingPopup popup)
            return;

        var next = popup.IsSkipped ? CurrentStep.nextStateAfterSkip : CurrentStep.nextState;
        while (next != SequenceState.None && forbiddenStates.Contains(next))
            next = StepOf(next).nextState;
        ChangeState(next);
    }

    /// <summary>A state without a step leads to <see cref="SequenceState.None"/>.</summary>
    WinSequenceItemInfo StepOf(SequenceState state) => currentSequenceInfo?.sequence.Find(step => step.state == state) ?? default;

    /// <summary>One step of a chain. Its popup may have a skip button after a delay, and may close by itself.</summary>
    public readonly record struct WinSequenceItemInfo(SequenceState state, bool canBeSkipped, float delayToSkip, SequenceState nextState,
        SequenceState nextStateAfterSkip, bool isClosingAfterTime = false, float secondsToWait = 0, bool isNeedToHideScreens = false);

    /// <summary>A chain, and the highest level number that it is used for.</summary>
    public sealed record WinSequenceInfo(int maxLevel, List<WinSequenceItemInfo> sequence);

    /// <summary>The popup of a state.</summary>
    public readonly record struct TransitionInfo(string sceneName, SceneShowType type);
}
