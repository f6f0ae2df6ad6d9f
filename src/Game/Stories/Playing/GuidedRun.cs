using Engine;
using Quenlith.Tutorial;

namespace Quenlith.Story;

/// <summary>A new player starts inside the first story and is led through its category. Tools and tests can skip that.</summary>
public static class GuidedRun
{
    static readonly Static<bool> isSkipRequested = new(() => false);

    /// <summary>
    /// Marks the guided run as done and disables tutorials, so that the game opens with the menu. Call it before the game's first
    /// frame.
    /// </summary>
    public static void Skip() => isSkipRequested.Value = true;

    /// <summary>The story that the game opens with, or null where it opens with the menu.</summary>
    internal static StorySettings? FindStoryToOpen() => SaveManager.Instance.Data.IsFirstStart ? StoriesCategoriesSettings.Instance.GetActualStory() : null;

    internal static void SkipIfRequested()
    {
        if (!isSkipRequested.Value)
            return;

        UiTutorialManager.Instance.ForcePassTutorials();
        StatisticsManager.Instance.AreMatch3TutorialsEnabled = false;
        SaveManager.Instance.Data.IsFirstStart = false;
        SaveManager.Instance.SaveData();
    }
}
