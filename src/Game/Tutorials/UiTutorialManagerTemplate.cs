using Engine;
using Quenlith.Tutorial;
using static Quenlith.TutorialKeys;

namespace Quenlith;

/// <summary>
/// The manager of the lessons on screens and popups. None of them is shown yet: all count as passed.
/// </summary>
static class UiTutorialManagerTemplate
{
    internal static void Fill(UiTutorialManager manager) => manager.tutorialsList =
    [
        Add(manager, StoryTutorialKey),
        Add(manager, AnswerChoiceTutorialKey),
        Add(manager, NoStarPopupTutorialKey),
        Add(manager, StartStoryPopupTutorialKey),
        Add(manager, MenuTutorialKey),
        AddSequence(manager, InitialBoostersSequenceTutorialKey,
            InitialBoosterBombTutorialKey, InitialBoosterColorBallTutorialKey, InitialBoosterCrackerTutorialKey),
    ];

    static UITutorialBase Add(Component parent, string key)
    {
        var tutorial = parent.Owner.AddChild(key).Add<SilentTutorial>();
        tutorial.tutorialKey = key;
        tutorial.isPassed = true;
        return tutorial;
    }

    static UITutorialBase AddSequence(Component parent, string key, params string[] steps)
    {
        var sequence = parent.Owner.AddChild(key).Add<UiTutorialsSequence>();
        sequence.tutorialKey = key;
        sequence.tutorialsList = [.. steps.Select(step => Add(sequence, step))];
        return sequence;
    }
}
