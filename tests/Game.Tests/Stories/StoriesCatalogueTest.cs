using Engine;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

public class StoriesCatalogueTest : StartedGameTest
{
    [Fact]
    public void SixStoriesAreAnnouncedWithTitleBlurbAndCover()
    {
        var catalogue = StoriesCategoriesSettings.Instance;
        var stories = catalogue.GetStories(Assert.Single(catalogue.StoriesCategoriesPriority))!;

        Assert.Equal(
        [
            "The Velvet Promise", "The Thirteenth Mannequin", "Nine Minutes to Runway",
            "Buttons by the Bay", "Two Countesses", "Snow on Thimble Lane",
        ], stories.Select(story => story.StoryNames.GetString(Modules.Story.Language.English)));
        Assert.Equal([0, 1, 2, 3, 4, 5], stories.Select(story => story.Index));
        Assert.All(stories, story =>
        {
            Assert.True(story.AnnouncementStory);
            Assert.NotEqual("", story.StoryDescriptions.GetString(Modules.Story.Language.English));
            Assert.Equal(480, story.ImageCover!.Size.X);
            Assert.Equal(story.ImageCover.Size, story.CoverObject!.Instantiate().CachedRectTransform.Size);
        });
        Assert.Equal((3, 5), (stories[0].StoryReward, new StorySettings { StoryReward = 5 }.StoryReward));
        Assert.Null(catalogue.GetActualStory());
        Assert.Empty(log.Texts(LogLevel.Error));
    }

    [Theory]
    [InlineData("", "a1")]
    [InlineData("a1", "a1")]
    [InlineData("a1 a2", "a2")]
    [InlineData("b1", "b1")]
    [InlineData("b1 a2", "b1")]
    [InlineData("a0 b2", "a1")]
    public void TheStoryToGoOnWithIsTheLastOneBegun(string played, string expected)
    {
        var catalogue = new StoriesCategoriesSettings
        {
            StoriesCategoriesPriority = ["a", "missing", "b"],
            StoriesCategories =
            {
                ["b"] = [Story("b1"), Story("b2", true)],
                ["a"] = [Story("a0", true), Story("a1"), Story("a2")],
            },
        };
        foreach (var name in played.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            SaveManager.Instance.Data.StoriesProgress.GetStoryDescriptor(name);

        Assert.Equal(expected, catalogue.GetActualStory()!.ProgressName);
    }

    static StorySettings Story(string name, bool isAnnounced = false) =>
        new() { ProgressName = name, AnnouncementStory = isAnnounced };
}
