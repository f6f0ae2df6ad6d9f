using Engine;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;
using Stage;
using Stage.Reading;

namespace Bench.Memory;

/// <summary>Leads one running game to its menu, its levels and its stories.</summary>
sealed class GameTour(RunningGame game)
{
    const int StarsPerStory = 50;

    /// <summary>Seconds of game time, which passes quickly while a busy machine loads in the background.</summary>
    const float Patience = 600;

    readonly StoryFinger finger = new(game);

    /// <summary>In the order in which they unlock each other.</summary>
    internal static List<StorySettings> Stories =>
        [.. StoriesCategoriesSettings.Instance.StoriesCategories.Values.SelectMany(row => row).Where(story => !story.AnnouncementStory)];

    static bool HasStoryEnded => Scenes.IsLoaded(ScenesNames.UiPopups.EndStoryPopupScene);

    /// <summary>Call it before the game's first frame.</summary>
    internal void OpenMenu()
    {
        GuidedRun.Skip();
        Await(() => Rest.Missing([ScenesNames.UiScreens.MenuScreeScene]) is null, "the menu does not open.");
    }

    internal void VisitLevel(string level)
    {
        DirectLevel.Open(level, seed: 1);
        Await(() => DirectLevel.IsPlayable, $"{level} does not open.");
        game.Pass(seconds: 1);
        DirectLevel.Leave();
        Await(() => DirectLevel.IsClosed, $"{level} does not close.");
    }

    internal void OpenStory(StorySettings story)
    {
        StatisticsManager.Instance.AddSoftCurrency(StarsPerStory);
        Await(() => UiManager.Instance.IsEnableInput, "input stays locked.");
        GameManager.Instance.ResetStory(story);
        Await(() => !HasStoryEnded && StoryFinger.IsAsked, $"{story.ProgressName} does not start.");
    }

    internal void ReadToChoice() => finger.ReadToChoice();

    /// <summary>Takes the first answer and the first outfit everywhere.</summary>
    internal void ReadToEnd()
    {
        for (ReadToChoice(); !HasStoryEnded; ReadToChoice())
        {
            var state = StoryFinger.State;
            _ = state.HasWardrobe ? finger.Dress(exit: 0) : finger.Answer(index: 0);
            Await(() => HasStoryEnded || StoryFinger.State != state, $"'{state.Name}' does not react.");
        }
    }

    void Await(Func<bool> condition, string complaint) => game.Await(condition, () => $"{complaint} {Rest.LoadedScenes}", Patience);
}
