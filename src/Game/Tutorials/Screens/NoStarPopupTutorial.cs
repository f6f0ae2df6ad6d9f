using Engine;
using Modules.Match3;
using Quenlith.Kit;
using Quenlith.Story;

namespace Quenlith.Tutorial;

/// <summary>Unlocks the story screen's play button when stars are short for the first time. Its press starts the level at once.</summary>
public sealed class NoStarPopupTutorial : UiTutorial
{
    public bool useOneTime = true;

    public override bool CanRun => base.CanRun || !useOneTime;

    protected override Component? InitializeTutorialTarget()
    {
        var bar = Scenes.FindFirst<StoryGameScreen>()?.BottomBar;
        bar?.ShowImmediately();
        bar?.playMatch3Image?.Material = null;
        bar?.playMatch3Button?.IsInteractable = true;
        return bar?.playMatch3Button;
    }

    protected override void InitializeNotifier(TutorialNotifier pointer)
    {
        pointer.Initialize(Target!.Transform);
        pointer.ChangePosition(Target.Transform.Position, Direction.Down);
    }

    protected override void TargetButton_OnClick()
    {
        AudioManager.PlayIfNamed(Sounds.Click);
        Pass();
        GameManager.Instance.StartMatch3();
    }
}
