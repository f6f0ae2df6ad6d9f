using Engine;
using Engine.Localization;
using Engine.Sound;
using Modules.Saving;
using Modules.Singletons;
using Modules.Story;
using Quenlith.Match3;
using Quenlith.Services;
using Quenlith.Story;

namespace Quenlith;

/// <summary>Decides where the player is: in the menu, in a story or in a level. Pauses the game for whoever asks.</summary>
public class GameManager : SingletonComponent<GameManager>, IInitializable, IUpdatable, IFixedUpdatable, ILateUpdatable
{
    /// <summary>Seconds in which a piece of music takes the place of another.</summary>
    const float DefaultMusicTransitionTime = 2.5f;

    public CameraController gameCameraController = null!;

    /// <summary>All that want the game to stand still now.</summary>
    readonly List<object> pauseSenders = [];

    /// <summary>Raised as soon as a level is won (true) or its moves have run out (false).</summary>
    public event Action<bool> PreLevelEnded
    {
        add => Levels.PreLevelEnded += value;
        remove => Levels.PreLevelEnded -= value;
    }

    /// <summary>Raised when a level counts as won or lost, with whether it is won and whether play itself decided that.</summary>
    public event Action<bool, bool> PostLevelEnded
    {
        add => Levels.PostLevelEnded += value;
        remove => Levels.PostLevelEnded -= value;
    }

    public bool IsGamePaused { get; private set; }

    /// <summary>All managers are there, and the first screen has been asked for.</summary>
    public bool HasStarted { get; private set; }

    /// <summary>The cameras of the stories.</summary>
    public CameraController GameCameraController => gameCameraController;

    internal LevelFlow Levels => field ??= new LevelFlow(this);

    internal StoryFlow Stories => field ??= new StoryFlow(this);

    public void Initialize() { }

    public void CustomUpdate(float deltaTime) { }

    public void CustomFixedUpdate(float deltaTime) { }

    public void CustomLateUpdate(float deltaTime) { }

    /// <summary>The game stands still as long as anybody wants it to.</summary>
    public void PauseGame(bool isPaused, object pauseSender)
    {
        if (!isPaused)
            pauseSenders.Remove(pauseSender);
        else if (!pauseSenders.Contains(pauseSender))
            pauseSenders.Add(pauseSender);

        IsGamePaused = pauseSenders.Count > 0;
        Time.Scale = IsGamePaused ? 0 : 1;
    }

    /// <summary>Opens a story where the player left it, in place of whatever is shown.</summary>
    public void StartStory(StorySettings storySettings) => Stories.Start(storySettings);

    /// <summary>Starts a story from its beginning, and forgets the progress of those after it in its category.</summary>
    public void ResetStory(StorySettings storySettings)
    {
        StoriesManager.Instance.ResetStory(storySettings);
        StartStory(storySettings);
    }

    /// <summary>The same from within a running story.</summary>
    public void RestartStory(StorySettings storySettings)
    {
        StoriesManager.Instance.EndStory();
        ResetStory(storySettings);
    }

    /// <summary>Leaves the story for the menu; without a story it does nothing.</summary>
    public void StopStory() => Stories.Stop();

    /// <summary>Opens the player's current level in place of whatever is shown; without a life, the lives popup.</summary>
    public void StartMatch3() => Levels.Start();

    /// <summary>Leaves the level. <paramref name="isClose"/> says that the player doesn't want to be offered another one.</summary>
    public void StopMatch3(bool isClose) => Levels.Stop(isClose);

    /// <summary>Stops listening for the end of a level until the next one is started.</summary>
    public void UnsubscribeMatch3() => Levels.Unsubscribe();

    /// <summary>Forgets all stories and levels, and deletes everything that is stored.</summary>
    public void ResetProgress()
    {
        SaveManager.Instance.Data.StoriesProgress.Clear();
        SaveManager.Instance.Data.PermanentStoriesProgress.Clear();
        StatisticsManager.SetLevelNumber(1, StatisticsManager.GetActiveBranch());
        LivesManager.Instance.RefillLivesCount();
        CustomPlayerPrefs.DeleteAll();
    }

    public void PlayMusic(SoundClip clip) => AudioManager.InstanceIfExist?.PlayMusic(clip, DefaultMusicTransitionTime);

    public void StopMusic() => AudioManager.InstanceIfExist?.StopMusic();

    protected override void OnEnabled()
    {
        var application = ApplicationManager.Instance;
        application.OnApplicationStarted += ApplicationStarted;
        application.OnApplicationPaused += ApplicationPaused;
        application.OnApplicationUnload += ApplicationUnload;
    }

    protected override void OnDisabled()
    {
        if (ApplicationManager.InstanceIfExist is not { } application)
            return;

        application.OnApplicationStarted -= ApplicationStarted;
        application.OnApplicationPaused -= ApplicationPaused;
        application.OnApplicationUnload -= ApplicationUnload;
    }

    void ApplicationStarted()
    {
        StatisticsManager.Instance.SetSessionStart();
        HasStarted = true;
        GuidedRun.SkipIfRequested();
        if (DirectLevel.IsRequested)
        {
            DirectLevel.Start();
            ApplicationManager.Instance.HideLoader();
            return;
        }

        if (GuidedRun.FindStoryToOpen() is { } story)
        {
            Stories.StartFirst(story, FirstScreenShown);
            return;
        }

        ShowMenu(UiTransitionType.FadeBlack, () =>
        {
            UiManager.Instance.HideTransition(UiTransitionType.FadeBlack);
            FirstScreenShown();
        });
    }

    static void FirstScreenShown()
    {
        ApplicationManager.Instance.HideLoader();
        if (!CustomPlayerPrefs.Save())
            TellThatNothingIsKept();
    }

    /// <summary>Gives the manager's template the story cameras, switched off until a story runs.</summary>
    internal static void AddCameras(GameManager manager)
    {
        manager.gameCameraController = CameraController.AddRig(manager.Owner);
        manager.gameCameraController.GameCamera.Owner.SetActive(false);
    }

    /// <summary>Better now than when the player comes back.</summary>
    static void TellThatNothingIsKept() => QzActivity.ShowPopup(
        Texts.Find("ui.notkept.title")!, Texts.Find("ui.notkept.body")!, true,
        [new QzAndroidButtonOnPopup { label = Texts.Find("ui.notkept.go")! }], false);

    void ApplicationPaused(bool isPaused)
    {
        PauseGame(isPaused, this);
        if (isPaused)
            EndSession(isPaused: true);
        else
            StatisticsManager.Instance.SetSessionStart();
    }

    void ApplicationUnload() => EndSession(isPaused: false);

    /// <summary>Counts how long the game was played. While the game still starts there is nobody to count.</summary>
    static void EndSession(bool isPaused)
    {
        if (AnalyticsManager.InstanceIfExist is not { } analytics)
            return;

        if (UiManager.Instance.ActiveScreens is [Match3GameScreen, ..])
            analytics.SendLoseLevelFinishAnalyticsEvent(AnalyticsKeys.LevelFinishReason.Pause);
        var values = new Dictionary<string, object>
        {
            [AnalyticsKeys.Parameters.SessionLength] = StatisticsManager.Instance.SessionDuration,
            [AnalyticsKeys.Parameters.LevelNumber] = AnalyticsManager.ScreenLevelNumber,
            [AnalyticsKeys.Parameters.IsPaused] = isPaused ? 1 : 0,
            [AnalyticsKeys.Parameters.Vitality] = StatisticsManager.Instance.CurrentLivesCount,
        };
        analytics.SendEvent(AnalyticsKeys.EventNames.GameExit, values, firebase: true, appsflyer: false);
    }

    internal static void ShowMenu(UiTransitionType transition, Action shown) => UiManager.Instance.ShowScreen(
        ScenesNames.UiScreens.MenuScreeScene, transitionType: transition,
        uiControlCallbacksInfo: new UiControlCallbacksInfo { afterShowCallback = _ => shown() });
}
