using Engine;
using Modules.Story;
using Quenlith.Story;

namespace Quenlith.Tutorial;

/// <summary>Shows that a tap moves a story on. Its finger returns with each line until the first answers; its hint comes once.</summary>
public sealed class StoryTutorial : UiTutorial
{
    /// <summary>A tutorial that must be passed first.</summary>
    public UiTutorial? dependentTutorial;

    public UiTutorial? DependentTutorial => dependentTutorial;

    public override bool CanRun => base.CanRun && DependentTutorial is null or { IsPassed: true };

    public override void Pass()
    {
        isNeedToShowHint = false;
        base.Pass();
    }

    public override void Stop()
    {
        (Target as AnswerButton)?.OnAnimationComplete -= Pass;
        base.Stop();
    }

    protected override Component? InitializeTutorialTarget()
    {
        var next = Sender!.Find<StoryGameScreen>()?.AnswerPanel.NextButton;

        // It ends before the story goes on, which may ask for it again at once.
        next?.OnAnimationComplete = Pass + next.OnAnimationComplete;
        return next;
    }
}
