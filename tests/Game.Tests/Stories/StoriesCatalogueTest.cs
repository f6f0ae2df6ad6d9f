using Engine;
using Modules.Story;
using Newtonsoft.Json.Linq;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

public class StoriesCatalogueTest : StartedGameTest
{
    [Fact]
    public void EveryStoryHasItsTextsCoverScriptAndRemotePrices()
    {
        var catalogue = StoriesCategoriesSettings.Instance;
        var rows = catalogue.StoriesCategoriesPriority.ConvertAll(name => catalogue.GetStories(name)!);
        var remoteValues = JObject.Parse(Resources.Load<TextAsset>("platform/remoteValues")!.Text);

        Assert.All(rows, row => Assert.Equal(Enumerable.Range(0, row.Count), row.Select(story => story.Index)));
        Assert.All(rows.SelectMany(row => row), story =>
        {
            Assert.All([story.StoryNames, story.StoryDescriptions, story.VolumeNames], text => Assert.NotEqual("", text.Current));
            Assert.DoesNotMatch("^The ", story.StoryNames.Current);
            Assert.Equal(story.ImageCover!.Size, story.CoverObject!.Instantiate().CachedRectTransform.Size);
            if (story.AnnouncementStory)
                return;

            var script = StoryScript.Load(story.StoryScriptAssetLink!.ResourcePath)!.Data;
            var answers = script.Scenes.SelectMany(scene => scene.GetAllStates())
                .SelectMany(state => state.bubbleData.Answers.Select((_, index) => $"{state.Name}_{index}"));
            Assert.Equal(story.ProgressName, script.Name);
            Assert.Empty(Assert.IsType<JObject>(remoteValues[story.RemoteId]).Properties().Select(price => price.Name).Except(answers));
        });
        Assert.Equal(3, new StorySettings().StoryReward);
        Assert.Empty(log.Texts(LogLevel.Error));
    }

    /// <summary>In the order of reading: "a1 begun", "a1! complete", "a1? only looked at".</summary>
    [Theory]
    [InlineData("", "a1")]
    [InlineData("b1?", "a1")]
    [InlineData("b1 a2", "a2")]
    [InlineData("a2 b1", "b1")]
    [InlineData("a1 b1? a2?", "a1")]
    [InlineData("a1!", "a2")]
    [InlineData("a1! a2!", "b1")]
    [InlineData("b1! a1! a2!", "a2")]
    public void TheStoryToGoOnWithIsTheOneReadLast(string played, string expected)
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
        foreach (var (order, story) in played.Split(' ', StringSplitOptions.RemoveEmptyEntries).Index())
        {
            var data = SaveManager.Instance.Data;
            var name = story.TrimEnd('!', '?');
            var record = data.StoriesProgress.GetStoryDescriptor(name);
            record.lastPlayedDate = DateTime.UnixEpoch.AddDays(order);
            record.stateName = story.EndsWith('?') ? null : "s1";
            record.progress = story.EndsWith('!') ? 1 : 0;
            data.PermanentStoriesProgress.GetStoryDescriptor(name).receivedStoryReward = story.EndsWith('!');
        }

        Assert.Equal(expected, catalogue.GetActualStory()!.ProgressName);
    }

    static StorySettings Story(string name, bool isAnnounced = false) =>
        new() { ProgressName = name, AnnouncementStory = isAnnounced };
}
