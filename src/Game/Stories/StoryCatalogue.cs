using Engine;
using Engine.Drawing;
using Engine.Localization;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>The stories that there are. Texts and cover go by a story's name: "story.NAME.title", "Covers/NAME".</summary>
static class StoryCatalogue
{
    const string Category = "thimbleLane";

    static readonly string[] stories =
    [
        "velvetPromise", "thirteenthMannequin", "nineMinutesToRunway", "buttonsByTheBay", "twoCountesses", "snowOnThimbleLane",
    ];

    [ResourceBuilder(nameof(StoriesCategoriesSettings))]
    internal static StoriesCategoriesSettings Build() => new()
    {
        StoriesCategoriesPriority = [Category],
        StoriesCategories = { [Category] = [.. stories.Select(Announce)] },
    };

    static StorySettings Announce(string name, int index) => new()
    {
        Name = name,
        ProgressName = name,
        Index = index,
        Category = Category,
        AnnouncementStory = true,
        StoryNames = InAllLanguages($"story.{name}.title"),
        StoryDescriptions = InAllLanguages($"story.{name}.description"),
        VolumeNames = InAllLanguages($"story.{Category}"),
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
