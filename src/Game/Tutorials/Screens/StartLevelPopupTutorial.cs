using Engine;
using Quenlith.Match3;

namespace Quenlith.Tutorial;

/// <summary>Points at the start button of a level's start popup, and takes its close button away.</summary>
public sealed class StartLevelPopupTutorial : UiTutorial
{
    public const string Key = nameof(StartLevelPopupTutorial);

    public override bool CanRun => base.CanRun && UiManager.Instance.GetPopupByType(UiPopupType.StartMatch3) is not null;

    public override string ToString() => Key;

    protected override Component? InitializeTutorialTarget()
    {
        var startLevelPopup = Sender!.Find<StartMatch3Popup>();
        startLevelPopup?.HideCloseButton();
        return startLevelPopup?.startLevelButton;
    }
}
