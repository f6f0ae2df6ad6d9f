using Engine;
using Modules.Logging;
using Modules.Match3;
using Modules.Match3.Data;
using Modules.Match3.Sounds;
using Quenlith.Story;
using Quenlith.Tutorial;

namespace Quenlith.Match3;

/// <summary>Opens and closes levels for the game manager, behind the loading cover and with the interface locked.</summary>
sealed class LevelFlow(GameManager game)
{
    bool isSubscribed;

    /// <summary>Raised when a level has been won (true), or its moves have run out.</summary>
    internal event Action<bool>? PreLevelEnded;

    /// <summary>Raised when a level counts as won or lost.</summary>
    internal event Action<bool, bool>? PostLevelEnded;

    /// <summary>Whether a level is being opened or left.</summary>
    internal bool IsBusy { get; private set; }

    static UiManager Ui => UiManager.Instance;

    static Match3Manager Session => Match3Manager.Instance;

    internal void Start()
    {
        if (game.IsUnderWay)
            return;
        if (TarvoMatch3ExternalManager.GetNonEditorLevelData() is not { } level)
        {
            CustomDebug.LogError($"Cannot start level {StatisticsManager.GetLevelNumber()}: there is no such level.");
            Ui.ShowPopup(ScenesNames.UiPopups.EndMatch3LevelsPopup);
            return;
        }

        StatisticsManager.Instance.CurrentLevelHardSpend = 0;
        Subscribe();
        if (!LivesManager.Instance.IsAtLeastOneLive())
        {
            InfoLivesPopup.Open();
            return;
        }

        BoostersSettingsManager.Instance.SaveSelectedInitialBoosters();
        CloseLevel(() => game.Stories.Close(() => OpenLevel(level)));
    }

    /// <summary>
    /// Closes the level and returns to the story that sent the player here, or to the menu. While she still lacks stars for her
    /// answer, she is first offered the next level.
    /// </summary>
    internal void Stop(bool isClose)
    {
        if (game.IsUnderWay)
            return;

        if (StoriesManager.Instance.CachedStorySettings is not { } story)
            Leave(() => GameManager.ShowMenu(UiTransitionType.None, Uncover));
        else if (isClose || StatisticsManager.Instance.CanPayRememberedChoice)
            Leave(() => ResumeStory(story));
        else
            NextLevel.OfferOrLeave(SceneShowType.Additive, opener: null);
    }

    /// <summary>Closes the level and shows nothing else: the loading cover stays until another level is started.</summary>
    internal void StopUnderCover() => Leave(Unlock);

    internal void Unsubscribe()
    {
        if (!isSubscribed)
            return;

        isSubscribed = false;
        Session.LevelCompleted -= LevelCompleted;
        Session.OutOfMoves -= OutOfMoves;
    }

    void Subscribe()
    {
        Unsubscribe();
        isSubscribed = true;
        Session.LevelCompleted += LevelCompleted;
        Session.OutOfMoves += OutOfMoves;
    }

    void Leave(Action closed)
    {
        Unsubscribe();
        DirectLevel.Forget();
        CloseLevel(closed);
    }

    /// <summary>The board is unloaded before its screen, so that nothing on it calls a screen or opens a popup when those are gone.</summary>
    void CloseLevel(Action closed)
    {
        IsBusy = true;
        Ui.SetInput(false, game, InputType.EngineInput);
        Ui.ShowTransition(UiTransitionType.Loading, null, () =>
        {
            if (Scenes.Find(Settings.Match3.Match3SceneName) is { } board)
                Scenes.Unload(board).WhenDone += HideScreen;
            else
                HideScreen();
        });

        void HideScreen() => Ui.HideScreen(ScenesNames.UiScreens.Match3GameScreenScene, closed);
    }

    void OpenLevel(LevelData level) => Ui.ShowScreen(ScenesNames.UiScreens.Match3GameScreenScene, uiControlCallbacksInfo: new()
    {
        beforeShowCallback = _ => TarvoMatch3ExternalManager.Instance.StartLevel(level, Uncover, ChooseSeed()),
    });

    void ResumeStory(StorySettings story)
    {
        Unlock();
        game.StartStory(story);
    }

    static int ChooseSeed() => Match3TutorialManager.Instance.GetNeededLevelSeed() is >= 0 and var needed ? needed : DirectLevel.Seed;

    void Uncover()
    {
        Ui.HideTransition(UiTransitionType.Loading);
        Unlock();
    }

    void Unlock()
    {
        IsBusy = false;
        Ui.SetInput(true, game, InputType.EngineInput);
    }

    void LevelCompleted()
    {
        PreLevelEnded?.Invoke(true);
        PostLevelEnded?.Invoke(true, true);
    }

    void OutOfMoves(bool canContinue, Action<bool> answer)
    {
        PreLevelEnded?.Invoke(false);
        Match3LevelsManager.Host.StopMusic();
        Match3LevelsManager.Host.PlayAudioClip(SoundsLibrary.Library.Match3Lose);

        var isLost = StatisticsManager.GetLevelNumber() < TarvoMatch3Settings.Instance.MovesBuyAvailabilityLevel;
        if (isLost)
            answer(false);
        Ui.ShowPopup(ScenesNames.UiPopups.AddMovePopup, SceneShowType.Single, Session);
        if (isLost)
            PostLevelEnded?.Invoke(false, true);
    }
}
