using Engine;
using Engine.Drawing;
using Engine.Localization;
using Modules.Assets;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>
/// The list of all stories. Everything else is found by a story's name: its script, the texts "story.NAME.title" and ".description", the
/// picture "Covers/NAME" and the remote entry "prices_NAME".
/// </summary>
static class StoryCatalogue
{
    /// <summary>Stars for finishing a story the first time.</summary>
    const int Reward = 3;

    static readonly string[] announced = ["paperPatterns"];

    /// <summary>The first category is the guided run of a new player.</summary>
    static StoriesCategorySettings[] Categories =>
    [
        Category("thimbleLane", "velvetPromise", "thirteenthMannequin"),
        Category("brightLights", "nineMinutesToRunway", "twoCountesses"),
        Category("outOfSeason", "buttonsByTheBay", "snowOnThimbleLane", "paperPatterns"),
    ];

    [ResourceBuilder(nameof(StoriesCategoriesSettings))]
    internal static StoriesCategoriesSettings Build()
    {
        var categories = Categories;
        return new StoriesCategoriesSettings
        {
            StoriesCategoriesPriority = [.. categories.Select(category => category.CategoryName)],
            StoriesCategories = categories.ToDictionary(category => category.CategoryName, category => category.StoriesSettings),
        };
    }

    static StoriesCategorySettings Category(string name, params string[] stories) =>
        new(name, [.. stories.Select((story, index) => Describe(story, name, index))]);

    static StorySettings Describe(string name, string category, int index) => new()
    {
        Name = name,
        ProgressName = name,
        Index = index,
        Category = category,
        AnnouncementStory = announced.Contains(name),
        StoryScript = announced.Contains(name) ? default : new() { link = AssetLink.ToResource(StoryScript.PathOf(name)) },
        StoryReward = Reward,
        RemoteId = $"prices_{name}",
        StoryNames = InAllLanguages($"story.{name}.title"),
        StoryDescriptions = InAllLanguages($"story.{name}.description"),
        VolumeNames = InAllLanguages($"story.{category}"),
        ImageCover = Sprite.Named($"Covers/{name}"),
        CoverObject = StoryCovers.Build(name),
    };

    static LocalizedStringSet InAllLanguages(string term)
    {
        var texts = new LocalizedStringSet();
        foreach (var language in Texts.Languages)
            texts.SetString(Texts.Find(term, language), Enum.Parse<Language>(language));
        return texts;
    }
}
