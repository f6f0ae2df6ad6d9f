using Engine;
using Engine.Interface;
using Engine.Text;
using Modules.Story;
using Quenlith.Story;

namespace Quenlith;

/// <summary>A row of the menu: the stories of a category below its name.</summary>
public class UiStoryCategory : Component
{
    public Label categoryLabel = null!;
    public Grid gridLayout = null!;
    public UiStoryCell uiStoryCellTemplate = null!;

    readonly List<UiStoryCell> storyCells = [];
    List<StorySettings> cachedStoriesSettings = [];
    string categoryName = "";

    public IReadOnlyList<UiStoryCell> StoryCells => storyCells;

    public void Initialize(string categoryName, List<StorySettings> stories)
    {
        this.categoryName = categoryName;
        cachedStoriesSettings = stories;
        Owner.Name = categoryName;
        ShowName(StoryLocalizationManager.CurrentLanguage);
        foreach (var story in stories)
        {
            var cell = uiStoryCellTemplate.Instantiate(gridLayout.Transform);
            cell.Initialize(story, gridLayout.CellSize);
            storyCells.Add(cell);
        }
    }

    protected override void OnEnabled() => StoryLocalizationManager.CurrentLanguageChanged += ShowName;

    protected override void OnDisabled() => StoryLocalizationManager.CurrentLanguageChanged -= ShowName;

    void ShowName(Language language) =>
        categoryLabel.Text = cachedStoriesSettings.FirstOrDefault()?.VolumeNames.GetString(language) ?? categoryName;
}
