/*
 * Starts the game with a catalogue of three stories and checks which cells of the menu can be
 * opened. Prepare registers the catalogue before the start time passes, because the menu that
 * comes up then builds its cells from it. Menu and Cells look the screen up anew at each use, so
 * they are valid only after Prepare.
 */
using System.Numerics;
using Engine;
using Quenlith.Story;

namespace Quenlith.Tests.Menu;

/// <summary>A catalogue of two stories to play and one that is announced.</summary>
public class MenuScreenTest : StartedGameTest
{
    static readonly string[] names = ["ball", "shop", "sea"];

    static MenuScreen Menu => (MenuScreen)Ui.ActiveScreens[0];

    static IReadOnlyList<UiStoryCell> Cells => Menu.UiStoryCategories[0].StoryCells;

    protected override void Prepare()
    {
        base.Prepare();
        // The first category in the priority list has no stories, and "tales" must still come out
        // as category 0.
        Resources.Register(StoriesCategoriesSettings.FileName, () => new StoriesCategoriesSettings
        {
            StoriesCategoriesPriority = ["missing", "tales"],
            StoriesCategories = { ["tales"] = [.. names.Select(Tell)] },
        });
        Pass(StartTime);
    }

    static StorySettings Tell(string name, int index) => new()
    {
        ProgressName = name,
        Category = "tales",
        Index = index,
        AnnouncementStory = name == "sea",
    };

    [Theory]
    [InlineData(null, false, false)]
    [InlineData(0.9f, true, false)]
    [InlineData(1f, false, false)]
    [InlineData(1f, true, true)]
    public void AStoryOpensWhenTheOneBeforeIsFinishedAndPaidOut(float? progress, bool isRewarded, bool opens)
    {
        var data = SaveManager.Instance.Data;
        if (progress is { } share)
            data.StoriesProgress.GetStoryDescriptor("ball").progress = share;
        if (isRewarded)
            data.PermanentStoriesProgress.GetStoryDescriptor("ball").receivedStoryReward = true;

        // The cells were filled before the progress was changed, so they have to be initialised
        // again to take it in.
        foreach (var cell in Cells)
            cell.Initialize(cell.StorySettings!, new Vector2(480, 640));

        Assert.Equal([true, opens, false], Cells.Select(cell => cell.IsActive));
        Assert.Equal([false, false, true], Cells.Select(cell => cell.comingSoonObject.IsActiveSelf));
        // Working out whether "shop" is open must not count as playing it.
        Assert.False(data.StoriesProgress.StoryWasPlayed("shop"));
    }

    [Fact]
    public void TheStoryToGoOnWithHasACellOfItsOwn()
    {
        Assert.Same(Cells[0].StorySettings, Menu.MainCell.StorySettings);
        Assert.True(Menu.MainCell.Owner.IsActiveInHierarchy);
        Assert.Same(Cells[1], Menu.FindStoryCellBySettings(Cells[1].StorySettings!));
        Assert.Null(Menu.FindStoryCellBySettings(new StorySettings()));
    }
}
