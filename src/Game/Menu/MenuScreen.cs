using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Story;
using Quenlith.Tutorial;

namespace Quenlith;

/// <summary>The stories to choose from: the one to go on with, and below it all others in their rows.</summary>
public class MenuScreen : BaseScreen, IClosable, ITutorialBlockable
{
    public const string Theme = "MainMenuTheme";

    public ScrollView scrollRect = null!;
    public RectTransform scrollContainer = null!;
    public UiStoryCategory uiStoryCategoryTemplate = null!;

    /// <summary>The story to go on with.</summary>
    public UiStoryCell mainCell = null!;

    /// <summary>Holds the main cell and its story's description.</summary>
    public FeaturedStory featuredStory = null!;

    public StarsCounter starsCounter = null!;

    /// <summary>Blocks touches on the menu during a tutorial.</summary>
    public Graphic touchBlocker = null!;
    public BottomBar bottomBar = null!;

    readonly List<UiStoryCategory> uiStoryCategories = [];

    public UiStoryCell MainCell => mainCell;

    public IReadOnlyList<UiStoryCategory> UiStoryCategories => uiStoryCategories;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        uiControlCallbacksInfo.afterShowCallback += _ => starsCounter.CollectWonStars(bottomBar.PlayMatch3Button!.Transform);
        base.Initialize(settings, uiControlCallbacksInfo);
        bottomBar.Initialize(new BottomBarSettings(), default);
        bottomBar.ShowImmediately();

        var catalogue = StoriesCategoriesSettings.Instance;
        foreach (var name in catalogue.StoriesCategoriesPriority)
            if (catalogue.GetStories(name) is { } stories)
                AddCategory(name, stories);

        Feature(catalogue.GetActualStory());
        AudioManager.Instance.ResetCurrentMusicTime();
    }

    /// <summary>The first cell that shows the story.</summary>
    public UiStoryCell? FindStoryCellBySettings(StorySettings settings) =>
        uiStoryCategories.SelectMany(category => category.StoryCells).FirstOrDefault(cell => cell.StorySettings == settings);

    /// <summary>Closes the search if it is open. Else asks whether to leave the game.</summary>
    public void Close(bool immediately)
    {
        if (Find<SearchView>() is { IsOpen: true } search)
            search.Toggle();
        else
            UiManager.Instance.ShowPopup(ScenesNames.UiPopups.QuitGamePopupScene, SceneShowType.Single);
    }

    public void BlockIn(bool isFadeNeeded, bool isBlockerNeeded) => touchBlocker.Enabled = isBlockerNeeded;

    public void BlockOut(bool isFadeNeeded, bool isBlockerNeeded) => touchBlocker.Enabled = isBlockerNeeded;

    protected override void OnEnabled() => AudioManager.Instance.PlayMusic(Theme);

    protected override void OnDisabled() => AudioManager.InstanceIfExist?.StopMusic();

    void Feature(StorySettings? story)
    {
        featuredStory.Owner.SetActive(story is not null);
        if (story is null)
            return;

        mainCell.Initialize(story, mainCell.CachedRectTransform.Size);
        featuredStory.Show(story);
    }

    void AddCategory(string name, List<StorySettings> stories)
    {
        var category = uiStoryCategoryTemplate.Instantiate(scrollContainer.Transform);
        category.Owner.SetActive(true);
        category.Initialize(name, stories);
        uiStoryCategories.Add(category);
    }
}
