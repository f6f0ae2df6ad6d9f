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

    internal static void SendChoiceShown() => Send(EventNames.ChoiceShow, new()
    {
        [Parameters.MaxSeenStateCount] = Statistics.MaxSeenStateCount,
        [Parameters.SeenStateCount] = Statistics.MaxSeenStateCount - Statistics.SkipStateCount,
    });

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
        Send(name, new() { [Parameters.ChoiceID] = index, [Parameters.ChoiceCost] = price });

    static void Send(string name, Dictionary<string, object> values)
    {
        values[Parameters.DialogueID] = StoriesManager.Instance.CurrentBaseStory?.gameplayController.CurrentState.Name ?? "";
        values[Parameters.SoftCurrent] = Statistics.SoftCurrency;
        values[Parameters.LevelNumber] = StatisticsManager.GetLevelCompletedNumber();
        AnalyticsManager.Instance.SendEvent(name, values, firebase: true, appsflyer: false);
    }
}
