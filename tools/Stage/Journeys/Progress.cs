using Engine;
using Engine.Interface;
using Engine.Touch;
using Modules.Match3;
using Quenlith;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>Reads from the running game where the player stands and what she owns.</summary>
static class Progress
{
    internal static bool HasGameStarted => GameManager.InstanceIfExist is { HasStarted: true };

    /// <summary>The store asks whether to buy.</summary>
    internal static bool IsDialogOpen => Scenes.FindFirst<ModalDialog>() is not null;

    /// <summary>Those of the store's dialog: the first one buys, the last one cancels.</summary>
    internal static List<Button> DialogButtons => Scenes.FindAll<Button>().FindAll(button => button.Owner.FindInParents<ModalDialog>() is not null);

    internal static int LevelsWon => StatisticsManager.GetLevelCompletedNumber();

    internal static bool AreLevelsLeft => LevelsWon < LevelsLibrary.GetTotalLevels(LevelsLibrary.BranchMain);

    /// <summary>With those that are still on their way to the counter.</summary>
    internal static int Stars => StatisticsManager.Instance.SoftCurrency + StatisticsManager.Instance.RememberStarsWin;

    internal static int Gems => StatisticsManager.Instance.HardCurrency;

    internal static int Moneybox => MoneyboxManager.MoneyboxValue;

    internal static int Hearts => LivesManager.Instance.CurrentLivesCount;

    internal static IEnumerable<StorySettings> Stories =>
        StoriesCategoriesSettings.Instance.StoriesCategories.Values.SelectMany(row => row).Where(story => !story.AnnouncementStory);

    /// <summary>The state at which a story would resume; empty before its beginning.</summary>
    internal static string BookmarkOf(StorySettings story) => SaveManager.Instance.Data.StoriesProgress.Find(story.ProgressName)?.stateName ?? "";
}
