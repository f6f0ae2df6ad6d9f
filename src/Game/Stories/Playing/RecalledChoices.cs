using Modules.Story;

namespace Quenlith.Story;

/// <summary>
/// Decides the forks of a story by the player's earlier choices. A replay wipes a story's choices while other stories may still
/// ask for them, so the wiped ones are kept as a fallback.
/// </summary>
static class RecalledChoices
{
    /// <summary>The ids of wiped choices, the latest first.</summary>
    static List<string> FormerChoices
    {
        get => StatisticsManager.GetList(GamePreferences.FormerStoryChoices).FindAll(id => id != "");
        set => StatisticsManager.SetList(GamePreferences.FormerStoryChoices, value);
    }

    /// <summary>
    /// The index of the way that a fork takes: by a stored choice, else by the latest wiped one, else its first way. Null for
    /// answers that the reader picks herself.
    /// </summary>
    internal static int? FindWay(IReadOnlyList<BaseAnswerData> answers)
    {
        var ways = answers.Index().Where(way => !string.IsNullOrWhiteSpace(way.Item.useChoice.id)).ToList();
        foreach (var (index, answer) in ways)
            if (SaveManager.Instance.Data.ChoiceWasSelected(answer.useChoice))
                return index;
        if (ways.Count == 0 || ways.Count < answers.Count)
            return null;

        var former = FormerChoices;
        return ways.MinBy(way => former.IndexOf(way.Item.useChoice.id) is >= 0 and var age ? age : int.MaxValue).Index;
    }

    /// <summary>Removes a story's resumable progress and keeps its choices as the fallback.</summary>
    internal static void ForgetProgress(string story)
    {
        var progress = SaveManager.Instance.Data.StoriesProgress;
        if (progress.Find(story) is { GlobalChoices: [_, ..] choices })
            FormerChoices = [.. choices.Select(choice => choice.id).Union(FormerChoices)];
        progress.Remove(story);
    }
}
