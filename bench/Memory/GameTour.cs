using Desktop;
using Engine;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;
using Stage;
using Stage.Bot;
using Stage.Reading;

namespace Bench.Memory;

/// <summary>Starts a game without log output, and drives it to its menu, its levels and its stories.</summary>
sealed class GameTour : IDisposable
{
    const int StarsPerStory = 50;

    /// <summary>Seconds of game time, which passes quickly while a busy machine loads in the background.</summary>
    const float TimeoutSeconds = 600;

    readonly TextWriter logOutput = Log.Output;
    readonly StoryFinger finger;

    internal GameTour(OffscreenRenderer? renderer, string? profile = null)
    {
        Log.Output = TextWriter.Null;
        Game = new RunningGame(new PlayOptions { Profile = profile }, renderer);
        finger = new StoryFinger(Game);
        Game.Start();
    }

    internal RunningGame Game { get; }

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

    internal void PlayLevel(string level)
    {
        DirectLevel.Open(level, seed: 1);
        Await(() => DirectLevel.IsPlayable, $"{level} does not open.");
        new LevelPlayer(Game, Skill.Create(SkillKind.Greedy, seed: 1)).PlayToEnd();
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

    public void Dispose()
    {
        Game.Dispose();
        Log.Output = logOutput;
    }

    void Await(Func<bool> condition, string failure) => Game.Await(condition, () => $"{failure} {Rest.LoadedScenes}", TimeoutSeconds);
}
