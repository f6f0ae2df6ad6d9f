using static Quenlith.AnalyticsKeys;

namespace Quenlith.Story;

/// <summary>Reports story starts and choices, to the first analytics service only.</summary>
static class StoryAnalytics
{
    static StatisticsManager Statistics => StatisticsManager.Instance;

    /// <summary>Sent once in the life of an installation.</summary>
    internal static void SendFirstStoryStart()
    {
        if (!StatisticsManager.IsFirstLaunch)
            return;

        AnalyticsManager.Instance.SendEvent(EventNames.StoryStart, firebase: true, appsflyer: false);
        StatisticsManager.IsFirstLaunch = false;
    }

    internal static void SendChoiceShown() => Send(EventNames.ChoiceShow,
        (Parameters.MaxSeenStateCount, Statistics.MaxSeenStateCount),
        (Parameters.SeenStateCount, Statistics.MaxSeenStateCount - Statistics.SkipStateCount));

    /// <summary>Reports the pick, and the purchase if the stars suffice. States are counted anew from here.</summary>
    internal static void SendChoiceSelected(int index, int price)
    {
        SendChoice(EventNames.ChoiceSelect, index, price);
        if (Statistics.SoftCurrency >= price)
            SendChoice(EventNames.ChoiceBuy, index, price);
        Statistics.SkipStateCount = 0;
        Statistics.MaxSeenStateCount = 0;
    }

    static void SendChoice(string name, int index, int price) =>
        Send(name, (Parameters.ChoiceID, index), (Parameters.ChoiceCost, price));

    /// <summary>All of these events begin with the dialogue, and end with the player's stars and level.</summary>
    static void Send(string name, params ReadOnlySpan<(string Key, int Value)> details)
    {
        var values = new Dictionary<string, object>
        {
            [Parameters.DialogueID] = StoriesManager.Instance.CurrentBaseStory?.gameplayController.CurrentState.Name ?? "",
        };
        foreach (var (key, value) in details)
            values[key] = value;
        values[Parameters.SoftCurrent] = Statistics.SoftCurrency;
        values[Parameters.LevelNumber] = StatisticsManager.GetLevelCompletedNumber();
        AnalyticsManager.Instance.SendEvent(name, values, firebase: true, appsflyer: false);
    }
}
