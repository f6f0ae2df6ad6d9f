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
    /// The story to go on with: the one that was read last, or, once that is complete, the next one that isn't. Null if all are only
    /// announced.
    /// </summary>
    public StorySettings? GetActualStory()
    {
        var save = SaveManager.Instance.Data;
        var stories = Rows.SelectMany(row => row).Where(story => !story.AnnouncementStory).ToList();
        var readLast = stories.FindAll(save.IsBegun).MaxBy(story => save.StoriesProgress.Find(story.ProgressName)!.lastPlayedDate);
        return stories.SkipWhile(story => readLast is not null && story != readLast).Concat(stories).FirstOrDefault(story => !save.IsCompleted(story))
            ?? readLast;
    }

    public List<StorySettings>? GetStories(string key) => StoriesCategories.GetValueOrDefault(key);

    /// <summary>The story at an offset from this one in its category, or null.</summary>
    public StorySettings? FindNeighbour(StorySettings story, int offset) =>
        GetStories(story.Category)?.Find(other => other.Index == story.Index + offset);

    /// <summary>The first story of the last category that has any.</summary>
    public StorySettings? GetDefaultStory() => Rows.LastOrDefault(stories => stories.Count > 0)?[0];
}
