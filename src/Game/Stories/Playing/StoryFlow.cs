namespace Quenlith.Story;

/// <summary>Opens and closes stories for the game manager, behind a cover and with input locked.</summary>
sealed class StoryFlow(GameManager game)
{
    /// <summary>Whether a story is being opened or left.</summary>
    internal bool IsBusy { get; private set; }

    /// <summary>The stars that the story which ended last has paid; 0 after a replay.</summary>
    internal int LastReward { get; private set; }

    static UiManager Ui => UiManager.Instance;

    static StoriesManager Stories => StoriesManager.Instance;

    static DataContainer Save => SaveManager.Instance.Data;

    /// <summary>
    /// Opens a story as the game's first screen, behind the loading screen. There is no black fade for the story's first scene to lift:
    /// its pattern would show through while the loading screen fades.
    /// </summary>
    internal void StartFirst(StorySettings story, Action loaded)
    {
        Lock();
        Open(story, Unlock + loaded);
    }

    /// <summary>A story that is running is closed first.</summary>
    internal void Start(StorySettings story)
    {
        if (game.IsUnderWay)
            return;

        Lock();
        Ui.ShowTransition(UiTransitionType.Loading, null, () => Close(() => Open(story, Uncover)));
    }

    /// <summary>Leaves the story for the menu.</summary>
    internal void Stop()
    {
        if (game.IsUnderWay || Stories.CachedStorySettings is null)
            return;

        Lock();
        Ui.ShowTransition(UiTransitionType.Loading, null, () => Close(() =>
        {
            Stories.CachedStorySettings = null;
            GameManager.ShowMenu(UiTransitionType.None, Uncover);
        }));
    }

    /// <summary>
    /// Ends the running story, if any, while the loading cover is up. The story is unloaded before its screen, which it would otherwise
    /// keep calling, and any transition that it has begun ends with it.
    /// </summary>
    internal void Close(Action closed)
    {
        if (Stories.CurrentBaseStory is null)
        {
            closed();
            return;
        }

        Stories.EndStory();
        Ui.HideTransition(UiTransitionType.FadeBlack, new() { time = 0 });
        Ui.HideScreen(ScenesNames.UiScreens.StoryGameScreenScene, closed);
    }

    /// <summary>The story has reached an ending: pays its reward once, and shows the end popup over the menu.</summary>
    internal void Finish(StorySettings story)
    {
        if (game.IsUnderWay)
            return;

        Lock();
        Ui.ShowTransition(UiTransitionType.FadeBlack, null, () =>
        {
            Reward(story);

            // The story is invisible from here on. Once they are no longer drawn, its textures can be evicted for the menu's.
            game.GameCameraController.GameCamera.Owner.SetActive(false);
            Ui.ShowScreen(ScenesNames.UiScreens.MenuScreeScene, immediately: true,
                uiControlCallbacksInfo: new() { beforeShowCallback = menu => ShowEnding((MenuScreen)menu, story) });
        });
    }

    static void Open(StorySettings story, Action loaded)
    {
        Ui.ShowScreen(ScenesNames.UiScreens.StoryGameScreenScene);
        Stories.StartStory(story, loaded);
    }

    void Reward(StorySettings story)
    {
        var record = Save.PermanentStoriesProgress.GetStoryDescriptor(story.ProgressName);
        LastReward = record.receivedStoryReward ? 0 : story.StoryReward;
        record.receivedStoryReward = true;
        StatisticsManager.Instance.AddSoftCurrency(LastReward);
        GuidedRun.EndWith(story);
        SaveManager.Instance.SaveData();
    }

    /// <summary>The end popup lifts the black fade; without one that is done here.</summary>
    void ShowEnding(MenuScreen menu, StorySettings story)
    {
        if (menu.FindStoryCellBySettings(story) is { IsActive: true } cell)
            cell.PlayStory(isEndStory: true);
        else
            Ui.HideTransition(UiTransitionType.FadeBlack);
        Stories.EndStory();
        Stories.CachedStorySettings = null;
        Unlock();
    }

    void Lock()
    {
        IsBusy = true;
        Ui.SetInput(false, this, InputType.EngineInput);
    }

    void Unlock()
    {
        IsBusy = false;
        Ui.SetInput(true, this, InputType.EngineInput);
    }

    void Uncover()
    {
        Unlock();
        Ui.HideTransition(UiTransitionType.Loading);
    }
}
