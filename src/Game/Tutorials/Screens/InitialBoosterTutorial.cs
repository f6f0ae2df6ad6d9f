using System.Numerics;
using Engine;
using Engine.Interface;
using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith.Tutorial;

/// <summary>Presents a start booster that has just been unlocked, and has the player take it along.</summary>
public sealed class InitialBoosterTutorial : UiTutorial
{
    public InitialBoosterType type;

    public override bool CanRun => base.CanRun && !BoostersSettingsManager.Instance.IsInitialBoosterLocked(type);

    protected override Button? TargetButton => (Target as BoosterItem)?.Button;

    protected override Vector3 HintPosition => ((BoosterItem)Target!).TutorialHintRoot!.Position;

    protected override Component? InitializeTutorialTarget() =>
        Sender!.FindInChildren<UiBoosters>()?.SelectBoosterSlots.FirstOrDefault(slot => slot.InitialBoosterData.BoosterType == type);

    /// <summary>The booster stays chosen.</summary>
    protected override void TargetButton_OnClick()
    {
        TargetButton!.Style = null;
        TargetButton.IsInteractable = false;
        Pass();
    }
}
