using Modules.Singletons;

namespace Quenlith.Story;

/// <summary>All stories of the game, in rows.</summary>
public class StoriesCategoriesSettings : ScriptableSingleton<StoriesCategoriesSettings>
{
    /// <summary>The names of the categories, in the order of the menu.</summary>
    public List<string> StoriesCategoriesPriority { get; init; } = [];

    /// <summary>The stories of each category, in order.</summary>
    public Dictionary<string, List<StorySettings>> StoriesCategories { get; init; } = [];

    IEnumerable<List<StorySettings>> Rows => StoriesCategoriesPriority.Select(GetStories).OfType<List<StorySettings>>();

    /// <summary>
    /// The story to go on with: the last one that was begun, where later categories count more, or else the first one that can be
    /// played. Null if all are only announced.
    /// </summary>
    public StorySettings? GetActualStory()
    {
        var progress = SaveManager.Instance.Data.StoriesProgress;
        return Rows.Aggregate((StorySettings?)null, (known, stories) =>
            stories.FindLast(story => !story.AnnouncementStory && progress.StoryWasPlayed(story.ProgressName))
            ?? known
            ?? stories.Find(story => !story.AnnouncementStory));
    }

    public List<StorySettings>? GetStories(string key) => StoriesCategories.GetValueOrDefault(key);

    /// <summary>The story at an offset from this one in its category, or null.</summary>
    public StorySettings? FindNeighbour(StorySettings story, int offset) =>
        GetStories(story.Category)?.Find(other => other.Index == story.Index + offset);

    /// <summary>The first story of the last category that has any.</summary>
    public StorySettings? GetDefaultStory() => Rows.LastOrDefault(stories => stories.Count > 0)?[0];
}
