using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;
using Quenlith;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>In the menu: opens an unfinished story or the next level, and now and then the bank or the settings.</summary>
sealed class MenuPlayer(Traveller traveller)
{
    const float StoryChance = 0.3f;
    const float SideTripChance = 0.08f;

    /// <summary>The part of the screen between the two bars, from the top.</summary>
    const float ListTop = 400;
    const float ListBottom = 1500;

    const float ScrollStep = 400;

    /// <summary>The name of the story that she is scrolling to.</summary>
    string? wanted;

    /// <summary>Only the ways to the shops interest her.</summary>
    internal bool StaysInShops { get; set; }

    static DataContainer Save => SaveManager.Instance.Data;

    internal void Act(MenuScreen menu)
    {
        if (Scenes.FindFirst<SearchView>() is { IsOpen: true } search)
        {
            traveller.TryPress(search.closeButton);
            return;
        }

        var bar = menu.bottomBar;
        if (StaysInShops)
        {
            traveller.TryPress(traveller.Pick([bar.bankButton, bar.PlayMatch3Button]));
            return;
        }

        var stories = FindStoriesToRead();
        if (stories.Find(story => story.ProgressName == wanted) is { } story)
            Open(menu.FindStoryCellBySettings(story)!);
        else if (traveller.Decides(SideTripChance))
            traveller.TryPress(traveller.Pick([bar.bankButton, bar.settingsButton, MoneyboxButton]));
        else if (stories.Count > 0 && (!Progress.AreLevelsLeft || traveller.Decides(StoryChance)))
            wanted = traveller.Pick(stories).ProgressName;
        else
            traveller.TryPress(bar.PlayMatch3Button);
    }

    /// <summary>It is shown only once the box can be emptied.</summary>
    static Button MoneyboxButton => Scenes.FindFirst<MoneyboxSign>()!.button;

    /// <summary>The first uncompleted story of each category in which an ending is still missing.</summary>
    static List<StorySettings> FindStoriesToRead() =>
    [
        .. from story in Progress.Stories
           group story by story.Category into category
           where !category.All(Save.IsRewarded)
           select category.First(story => !Save.IsCompleted(story)),
    ];

    void Open(UiStoryCell cell)
    {
        if (traveller.TryPress(cell.PlayButton))
        {
            wanted = null;
            return;
        }

        const float Middle = (ListTop + ListBottom) / 2;
        var fromTop = Screen.Height - Picking.PointOf(cell.PlayButton.Owner).Y;
        if (fromTop is > ListTop and < ListBottom)
            return;

        traveller.Note("scroll the menu");
        traveller.Finger.Drag(Screen.Width / 2f, Middle, Screen.Width / 2f, Middle + Math.Sign(Middle - fromTop) * ScrollStep);
    }
}
