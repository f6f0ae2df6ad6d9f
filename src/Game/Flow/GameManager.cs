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

/// <summary>Moves the player between the menu, a story and a level, and pauses the game per sender.</summary>
public class GameManager : SingletonComponent<GameManager>, IInitializable, IUpdatable, IFixedUpdatable, ILateUpdatable
{
    /// <summary>Seconds of the cross-fade between two pieces of music.</summary>
    const float DefaultMusicTransitionTime = 2.5f;

    public CameraController gameCameraController = null!;

    /// <summary>The senders that currently hold the game paused.</summary>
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

    /// <summary>Whether all managers are initialized and the first screen has been requested.</summary>
    public bool HasStarted { get; private set; }

    /// <summary>The cameras of the stories.</summary>
    public CameraController GameCameraController => gameCameraController;

    /// <summary>
    /// Whether the player is on the way between the menu, a story and a level. Other requests are ignored until she has arrived: of two
    /// ways at once, one would leave its cover up for good.
    /// </summary>
    internal bool IsUnderWay => Levels.IsBusy || Stories.IsBusy;

    internal LevelFlow Levels => field ??= new LevelFlow(this);

    internal StoryFlow Stories => field ??= new StoryFlow(this);

    public void Initialize() { }

    public void CustomUpdate(float deltaTime) { }

    public void CustomFixedUpdate(float deltaTime) { }

    public void CustomLateUpdate(float deltaTime) { }

    /// <summary>Adds or removes a pause sender. The time scale is 0 while any sender remains.</summary>
    public void PauseGame(bool isPaused, object pauseSender)
    {
        if (!isPaused)
            pauseSenders.Remove(pauseSender);
        else if (!pauseSenders.Contains(pauseSender))
            pauseSenders.Add(pauseSender);

        IsGamePaused = pauseSenders.Count > 0;
        Time.Scale = IsGamePaused ? 0 : 1;
    }

    /// <summary>Opens a story where the player left it, replacing whatever is shown.</summary>
    public void StartStory(StorySettings storySettings) => Stories.Start(storySettings);

    /// <summary>Starts a story from its beginning, and forgets the progress of those after it in its category.</summary>
    public void ResetStory(StorySettings storySettings)
    {
        if (IsUnderWay)
            return;

        StoriesManager.Instance.ResetStory(storySettings);
        StartStory(storySettings);
    }

    /// <summary>Ends the running story, then does what <see cref="ResetStory"/> does.</summary>
    public void RestartStory(StorySettings storySettings)
    {
        if (IsUnderWay)
            return;

        StoriesManager.Instance.EndStory();
        ResetStory(storySettings);
    }

    /// <summary>Leaves the story for the menu; without a story it does nothing.</summary>
    public void StopStory() => Stories.Stop();

    /// <summary>Opens the player's current level, replacing whatever is shown; without a life, opens the lives popup.</summary>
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

        // The loading screen hides both halves of the fade, so they need no time.
        var atOnce = new TransitionSettings { time = 0 };
        UiManager.Instance.ShowTransition(UiTransitionType.FadeBlack, atOnce);
        ShowMenu(UiTransitionType.FadeBlack, () =>
        {
            UiManager.Instance.HideTransition(UiTransitionType.FadeBlack, atOnce);
            FirstScreenShown();
        });
    }

    static void FirstScreenShown()
    {
        ApplicationManager.Instance.HideLoader();
        if (!CustomPlayerPrefs.Save())
            ShowSaveFailedDialog();
    }

    /// <summary>Gives the manager's template the story cameras, switched off until a story runs.</summary>
    internal static void AddCameras(GameManager manager)
    {
        manager.gameCameraController = CameraController.AddRig(manager.Owner);
        manager.gameCameraController.GameCamera.Owner.SetActive(false);
    }

    /// <summary>Warns at start-up that saving fails, before the player has progress to lose.</summary>
    static void ShowSaveFailedDialog() => QzActivity.ShowPopup(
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

    /// <summary>Sends the session's analytics event. Does nothing before the analytics manager exists.</summary>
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
