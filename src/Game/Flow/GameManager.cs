using Engine;
using Engine.Localization;
using Engine.Sound;
using Modules.Saving;
using Modules.Singletons;
using Quenlith.Services;

namespace Quenlith;

/// <summary>Decides where the player is: in the menu, in a story or in a level. Pauses the game for whoever asks.</summary>
public class GameManager : SingletonComponent<GameManager>, IInitializable, IUpdatable, IFixedUpdatable, ILateUpdatable
{
    /// <summary>Seconds in which a piece of music takes the place of another.</summary>
    const float DefaultMusicTransitionTime = 2.5f;

    /// <summary>All that want the game to stand still now.</summary>
    readonly List<object> pauseSenders = [];

    public bool IsGamePaused { get; private set; }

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
        ShowMenu(UiTransitionType.FadeBlack, () =>
        {
            ApplicationManager.Instance.HideLoader();
            UiManager.Instance.HideTransition(UiTransitionType.FadeBlack);
            if (!CustomPlayerPrefs.Save())
                TellThatNothingIsKept();
        });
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
    static void EndSession(bool isPaused) => AnalyticsManager.InstanceIfExist?.SendEvent(
        AnalyticsKeys.EventNames.GameExit,
        new Dictionary<string, object>
        {
            [AnalyticsKeys.Parameters.SessionLength] = StatisticsManager.Instance.SessionDuration,
            [AnalyticsKeys.Parameters.LevelNumber] = StatisticsManager.GetLevelCompletedNumber(),
            [AnalyticsKeys.Parameters.IsPaused] = isPaused ? 1 : 0,
            [AnalyticsKeys.Parameters.Vitality] = StatisticsManager.Instance.CurrentLivesCount,
        },
        firebase: true, appsflyer: false);

    static void ShowMenu(UiTransitionType transition, Action shown) => UiManager.Instance.ShowScreen(
        ScenesNames.UiScreens.MenuScreeScene, transitionType: transition,
        uiControlCallbacksInfo: new UiControlCallbacksInfo { afterShowCallback = _ => shown() });
}
