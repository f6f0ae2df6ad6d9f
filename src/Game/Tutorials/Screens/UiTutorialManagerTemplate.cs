using System.Numerics;
using Engine;
using Modules.Match3;

using static Quenlith.TutorialKeys;

namespace Quenlith.Tutorial;

/// <summary>The lessons on screens and popups.</summary>
static class UiTutorialManagerTemplate
{
    const float TapHold = 0.35f;
    const float RingHold = 0.7f;

    internal static void Fill(UiTutorialManager manager) => manager.tutorialsList =
    [
        AddStory(manager),
        AddAnswerChoice(manager),
        AddNoStars(manager),
        Add<StartStoryTutorial>(manager, StartStoryPopupTutorialKey, "startStory", hintShift: -285)
            .PointingBesideWord().WithSpotlight(new StoryPopupRectTransformHighlighter()),
        Add<MenuScreenTutorial>(manager, MenuTutorialKey, "menu", hintShift: -300),
        AddStartPopupSequence(manager),
    ];

    static StoryTutorial AddStory(Component manager)
    {
        var story = Add<StoryTutorial>(manager, StoryTutorialKey, "story", hintShift: 830);

        // The story screen marks it as passed when the first answers come.
        story.autoComplete = false;
        story.tutorialFingerPositionShift = new Vector3(300, -700, 0);
        return story;
    }

    static AnswerChoiceTutorial AddAnswerChoice(Component manager)
    {
        var choice = Add<AnswerChoiceTutorial>(manager, AnswerChoiceTutorialKey, "answer", hintShift: 700);
        choice.WithSpotlight(new StoryRectTransformHighlighter()).fadeInDelay = 0.5f;
        choice.tutorialFingerPositionShift = new Vector3(340, 0, 0);
        return choice;
    }

    /// <summary>Its popup holds the text.</summary>
    static NoStarPopupTutorial AddNoStars(Component manager)
    {
        var noStars = manager.Owner.AddChild(NoStarPopupTutorialKey).Add<NoStarPopupTutorial>();
        noStars.tutorialKey = NoStarPopupTutorialKey;
        noStars.isNeedToShowHint = false;
        noStars.tutorialFingerTemplate = Pointers.Arrow;
        return noStars;
    }

    static UiTutorialsSequence AddStartPopupSequence(Component manager)
    {
        var sequence = manager.Owner.AddChild(InitialBoostersSequenceTutorialKey).Add<UiTutorialsSequence>();
        sequence.tutorialKey = InitialBoostersSequenceTutorialKey;
        sequence.tutorialsList =
        [
            AddStartBooster(sequence, InitialBoosterCrackerTutorialKey, InitialBoosterType.VerticalOrHorizontalRocket, "startRocket"),
            AddStartBooster(sequence, InitialBoosterBombTutorialKey, InitialBoosterType.Bomb, "startBomb"),
            AddStartBooster(sequence, InitialBoosterColorBallTutorialKey, InitialBoosterType.ColorBall, "startColorBall"),
            Add<StartLevelPopupTutorial>(sequence, StartLevelPopupTutorial.Key, "startLevel", hintShift: 220).PointingBesideWord(),
        ];
        return sequence;
    }

    static InitialBoosterTutorial AddStartBooster(Component sequence, string key, InitialBoosterType type, string name)
    {
        var step = Add<InitialBoosterTutorial>(sequence, key, name, hintShift: 0);
        step.type = type;
        step.tutorialFingerTemplate = Pointers.HoldFinger;
        step.notifierHoldInterval = RingHold;
        return step;
    }

    /// <param name="hintShift">How far the hint stands above the target.</param>
    static T Add<T>(Component parent, string key, string name, float hintShift) where T : UiTutorial, new()
    {
        var tutorial = parent.Owner.AddChild(key).Add<T>();
        tutorial.tutorialKey = key;
        tutorial.tutorialText = $"tutorial.{name}";
        tutorial.tutorialHintTemplate = Hints.With();
        tutorial.tutorialHintPositionShift = new Vector3(0, hintShift, 0);
        tutorial.tutorialFingerTemplate = Pointers.TapFinger;
        tutorial.notifierHoldInterval = TapHold;
        return tutorial;
    }

    /// <summary>The finger leaves the word on the button to be read.</summary>
    static T PointingBesideWord<T>(this T tutorial) where T : UiTutorial
    {
        tutorial.tutorialFingerPositionShift = new Vector3(150, 0, 0);
        return tutorial;
    }

    static T WithSpotlight<T>(this T tutorial, BaseHighliter highlighter) where T : UiTutorial
    {
        tutorial.isNeedFade = true;
        tutorial.highlighter.highlighters = [highlighter];
        return tutorial;
    }
}
