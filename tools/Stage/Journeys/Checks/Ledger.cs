using Engine;
using Modules.Match3;
using Quenlith.Story;

namespace Stage.Journeys;

/// <summary>
/// Keeps its own account of levels, stories, stars, gems, hearts and boosters, and compares the game's with it. Stars and gems may
/// change only by a reward or by the price on the button that was pressed last, and nothing may change by a restart.
/// </summary>
sealed class Ledger
{
    /// <summary>Seconds from the confirmation in the store's dialog within which the purchase must arrive.</summary>
    const float DeliverySeconds = 1;

    readonly HeartLedger hearts = new();
    readonly StockLedger stock = new();
    readonly HashSet<string> endedStories = [];
    List<StorySettings> stories = [];
    bool isOpened;
    bool followsThisGame;
    int stars;
    int gems;
    Deal agreedDeal = Deal.None;
    double? deliveryDeadline;
    Choice? agreedChoice;

    /// <summary>The stories' bookmarks when the game last ended; null once they have been compared.</summary>
    List<string>? bookmarksBeforeRestart;

    internal int LevelsWon { get; private set; }

    internal int StoriesEnded => endedStories.Count;

    /// <summary>The player is about to take an answer or an outfit of the running story that shows this price.</summary>
    internal void AgreeToStars(int price)
    {
        var story = StoriesManager.Instance.CachedStorySettings!;
        agreedChoice = price > 0 ? new Choice(story, Progress.BookmarkOf(story), price) : null;
    }

    /// <summary>The player is about to press a button that takes gems, if she has enough.</summary>
    internal void AgreeTo(Deal deal) => agreedDeal = deal;

    /// <summary>The player has confirmed a purchase in the store's dialog.</summary>
    internal void AwaitDelivery(Deal deal)
    {
        agreedDeal = deal;
        deliveryDeadline = deal.Gems > 0 ? Time.RealNow + DeliverySeconds : null;
    }

    internal void NoteRestart()
    {
        if (Progress.HasGameStarted)
            bookmarksBeforeRestart = ReadBookmarks();
        agreedChoice = null;
        agreedDeal = Deal.None;
        deliveryDeadline = null;
        followsThisGame = false;
        hearts.NoteRestart();
    }

    internal void Audit()
    {
        if (!isOpened)
            Open();
        if (!followsThisGame)
            FollowNewGame();
        AuditBookmarks();
        var isWon = AuditLevels();
        AuditEndings();
        AuditStars();
        var hasPaidGems = AuditGems();
        hearts.Audit(isWon, hasPaidGems);
        stock.Audit(isInLevel: hearts.IsLevelAtStake);
    }

    static List<string> ReadBookmarks() => [.. Progress.Stories.Select(Progress.BookmarkOf)];

    static void Demand(string what, int expected, int actual)
    {
        if (actual != expected)
            throw new ScriptException($"the player has {actual} {what} in place of {expected}.");
    }

    void Open()
    {
        isOpened = true;
        stars = Progress.Stars;
        gems = Progress.Gems;
    }

    /// <summary>The settings of an earlier start would keep that whole game in memory.</summary>
    void FollowNewGame()
    {
        followsThisGame = true;
        stories = [.. Progress.Stories];
        stock.NoteStart();
    }

    void AuditBookmarks()
    {
        if (bookmarksBeforeRestart is not { } before)
            return;

        bookmarksBeforeRestart = null;
        foreach (var (old, present) in before.Zip(ReadBookmarks()))
            if (old != present)
                throw new ScriptException($"after a restart a story stands at '{present}' in place of '{old}'.");
    }

    bool AuditLevels()
    {
        var levelsWon = Progress.LevelsWon;
        var isWon = levelsWon > LevelsWon && hearts.IsLevelAtStake && Match3Manager.Instance.Board is { TargetManager.AreAllTargetsDone: true };
        if (isWon)
        {
            LevelsWon++;
            stars++;
        }

        Demand("won levels", LevelsWon, levelsWon);
        return isWon;
    }

    void AuditEndings()
    {
        foreach (var story in stories)
        {
            var hasEnded = SaveManager.Instance.Data.IsRewarded(story);
            if (hasEnded && endedStories.Add(story.ProgressName))
                stars += story.StoryReward;
            else if (!hasEnded && endedStories.Contains(story.ProgressName))
                throw new ScriptException($"the ending of '{story.ProgressName}' has been forgotten.");
        }
    }

    /// <summary>The price must go in the very frame in which the story moves on, or a kill in between would cheat one side.</summary>
    void AuditStars()
    {
        if (agreedChoice is { } choice && Progress.BookmarkOf(choice.Story) is var bookmark && bookmark != choice.State)
        {
            var wasStartedAnew = bookmark == "";
            stars -= wasStartedAnew ? 0 : choice.Price;
            agreedChoice = null;
        }

        Demand("stars", stars, Progress.Stars);
        if (stars < 0)
            throw new ScriptException("the player has paid with stars that she didn't have.");
    }

    bool AuditGems()
    {
        var change = Progress.Gems - gems;
        if (change == 0 && Time.RealNow > deliveryDeadline)
            throw new ScriptException($"the {agreedDeal.Gems} gems that the player has bought did not arrive.");
        if (change == 0)
            return false;

        gems += agreedDeal.Gems;
        stock.Add(agreedDeal.Goods);
        agreedDeal = Deal.None;
        deliveryDeadline = null;
        Demand("gems", gems, Progress.Gems);
        if (gems < 0)
            throw new ScriptException("the player has paid with gems that she didn't have.");
        return change < 0;
    }

    sealed record Choice(StorySettings Story, string State, int Price);
}
