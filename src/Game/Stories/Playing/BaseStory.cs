using Engine;
using Modules.Story;
using Quenlith.Match3;

namespace Quenlith.Story;

/// <summary>The running story: resumes it where the player left it, and saves every state that she reaches and every answer.</summary>
public class BaseStory : Component, IGameplayArea
{
    public StoryGameplayController gameplayController = null!;

    PermanentStoryDescriptor permanentStoryDescriptor = null!;

    /// <summary>The parent of everything in the story's world.</summary>
    public Transform WorldAnchor => Transform;

    public GameplayAreaController GameplayAreaController { get; private set; } = null!;

    public StoryDescriptor StoryDescriptor { get; private set; } = null!;

    static DataContainer Save => SaveManager.Instance.Data;

    ResumePoints States => field ??= new ResumePoints(gameplayController.StateSequence);

    /// <summary>The start routine. A story that cannot start is logged, and the player is taken to the menu.</summary>
    public IEnumerator<Wait> StartStory(StorySettings storySettings, Action? loadingCallback)
    {
        yield return Wait.ForFrame;

        var script = StoryScript.Load(storySettings.StoryScriptAssetLink?.ResourcePath ?? "")?.Data;
        var canPlay = script is not null && HasFirstState(script);
        if (canPlay)
            Play(script!, storySettings);
        loadingCallback?.Invoke();
        if (!canPlay)
            GameManager.Instance.StopStory();
    }

    public void StopStory()
    {
        gameplayController.Stop();
        SaveManager.Instance.SaveData();
    }

    /// <summary>The story's cameras are active only during a story, since they would also draw a level's board.</summary>
    protected override void OnEnabled() => SetCamerasActive(true);

    protected override void OnDisabled()
    {
        StoryTweens.KillAll();
        SetCamerasActive(false);
    }

    static void SetCamerasActive(bool isActive) => GameManager.InstanceIfExist?.GameCameraController.GameCamera.Owner.SetActive(isActive);

    bool HasFirstState(ScriptData script)
    {
        gameplayController.Initialize(script);
        if (States.Find(script.storySettingsData.firstStoryState) is not null)
            return true;

        Log.Error($"Cannot start the story '{script.Name}': it has no state '{script.storySettingsData.firstStoryState}'.");
        return false;
    }

    void Play(ScriptData script, StorySettings storySettings)
    {
        StoryDescriptor = LoadProgress(script);
        permanentStoryDescriptor = Save.PermanentStoriesProgress.GetStoryDescriptor(script.Name!);
        var start = StoryDescriptor.ResumeStory(script, States.FollowFork(StoryDescriptor.stateName!));

        var screen = StoryGameScreen.Active;
        var bubbles = Get<BubbleManager>();
        bubbles.Initialize(screen);
        GameplayAreaController = new BaseStoryGameplayAreaController(
            WorldAnchor, screen, storySettings, StoryDescriptor, permanentStoryDescriptor, bubbles, gameplayController);
        var preloader = new StoryPreloader(gameplayController, GameplayAreaController, StoryDescriptor.IngameCharacterSaveData);
        gameplayController.PlayStateStarted += (_, state, _) => preloader.PreloadFrom(state);
        gameplayController.PlayStateStarted += OnStateChanged;
        gameplayController.AnswerChosen += OnAnswerChosen;
        gameplayController.Play(States.FollowFork(start));
    }

    /// <summary>A story that no longer has the saved state begins anew.</summary>
    StoryDescriptor LoadProgress(ScriptData script)
    {
        var name = script.Name!;
        var savedState = Save.StoriesProgress.GetStoryDescriptor(name).stateName;
        if (!string.IsNullOrEmpty(savedState) && States.Find(savedState) is null)
        {
            Log.Warning($"The story '{name}' has no state '{savedState}' any more and starts from its beginning.");
            RecalledChoices.ForgetProgress(name);
        }

        var descriptor = Save.StoriesProgress.GetStoryDescriptor(name);
        if (string.IsNullOrEmpty(descriptor.stateName))
            descriptor.stateName = script.storySettingsData.firstStoryState;
        return descriptor;
    }

    bool IsInRecap(StateData state) => gameplayController.StateScenes[state].IsCutscene;

    void OnStateChanged(StateData? previous, StateData current, float time)
    {
        if (IsInRecap(current))
            return;

        StoryDescriptor.stateName = States.AfterEntering(current).Name;
        StoryDescriptor.progress = current.stateProgress;
        if (current.keyStateData is { enabled: true, cutscene: { } cutscene })
            StoryDescriptor.AddStoryCutscene(cutscene);
        SaveManager.Instance.SaveData();
    }

    void OnAnswerChosen(string state, IReadOnlyList<AnswerData> answers, int answerIndex)
    {
        if (answerIndex < 0 || answerIndex >= answers.Count)
        {
            Log.Error(answers.Count == 0
                ? $"List of answers in {state} is empty."
                : $"answerIndex {answerIndex} for answers list with size {answers.Count} in {state} is out of range.");
            OfferLevel();
            return;
        }

        permanentStoryDescriptor.allChooses[state].Add(answerIndex);

        // A recap only shows a scene again: the answer that she gave the first time stands.
        if (!IsInRecap(gameplayController.CurrentState))
            AddAnswer(answers[answerIndex], answers.Count);
        SaveManager.Instance.SaveData();
    }

    void AddAnswer(AnswerData answer, int answerCount)
    {
        StoryDescriptor.AddAnswer(answer, answerCount);

        // Saved together with the payment: a game closed during the transition that follows must not ask and charge again.
        if (States.Find(answer.stateLink) is { } next)
            StoryDescriptor.stateName = States.BeforeEntering(next).Name;
    }

    void OfferLevel()
    {
        if (StatisticsManager.GetLevelNumber() > 1)
            UiManager.Instance.ShowPopup(NextLevel.PopupScene, SceneShowType.Additive, this);
        else
            GameManager.Instance.StartMatch3();
    }
}
