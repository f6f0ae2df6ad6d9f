using System.Numerics;
using Engine;
using Modules.Story;
using Quenlith.Match3.Fading;
using Quenlith.Story;

namespace Quenlith.Tutorial;

/// <summary>Taps each answer of the first choice in turn. Any of them passes it.</summary>
public sealed class AnswerChoiceTutorial : UiTutorial
{
    List<AnswerButton> tutorialObjects = [];

    public override void Stop()
    {
        foreach (var button in tutorialObjects)
            button.OnAnimationComplete -= Pass;
        tutorialObjects = [];
        base.Stop();
    }

    protected override Component? InitializeTutorialTarget()
    {
        var panel = Sender!.Find<StoryGameScreen>()?.AnswerPanel;
        tutorialObjects = [.. panel?.OptionButtons.Where(button => button.Owner.IsActiveSelf) ?? []];

        // It ends before the story goes on, which may ask for another tutorial at once.
        foreach (var button in tutorialObjects)
            button.OnAnimationComplete = Pass + button.OnAnimationComplete;
        return tutorialObjects.Count > 0 ? panel : null;
    }

    /// <summary>The question is lifted like the answers: no hole fits a bubble with its tail and name plate.</summary>
    protected override void FadeIn()
    {
        base.FadeIn();
        FadeManager.Instance.SetObjectFadeImmune(Scenes.FindFirst<Bubble>()?.Owner, isNeedGraphicRaycaster: false);
    }

    protected override void InitializeNotifier(TutorialNotifier pointer) =>
        pointer.Initialize(tutorialObjects.ConvertAll(button => button.Transform), tutorialFingerPositionShift.AsVector2());
}
