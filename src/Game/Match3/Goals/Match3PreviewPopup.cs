using Modules.Match3.Data;

namespace Quenlith.Match3;

/// <summary>Shows the goals for a moment before play begins. A tap anywhere sends it away sooner.</summary>
public class Match3PreviewPopup : BasePopup
{
    const string HideEvent = "PopupHideEvent";

    public UiTargets targets = null!;
    public float secondsToWait = 1.5f;

    Timer? previewTimer;

    /// <summary>The settings are the level's goals.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        targets.Init((TargetData[])settings!);
        previewTimer = new Timer(secondsToWait, isLoop: false);
        previewTimer.AddEvent(HideEvent, secondsToWait, _ => Hide());
        previewTimer.Start();
    }

    protected override void OnFrame(float deltaTime) => previewTimer?.Update(deltaTime);

    protected override void CloseButton_OnClick()
    {
        base.CloseButton_OnClick();
        previewTimer?.Stop();
    }
}
