using Engine.Text;

namespace Quenlith;

/// <summary>A popup that shows its close button late, and may close by itself.</summary>
public class UiSkippingPopup : BasePopup
{
    const string ButtonActivationEvent = "SkipButtonActivation";
    const string ClosePopupEvent = "ClosePopup";

    /// <summary>Appears with the button.</summary>
    public Label? label;

    bool canBeSkipped;
    Timer? skipPopupTimer;

    /// <summary>Whether the player closed the popup with the skip button.</summary>
    public bool IsSkipped { get; protected set; }

    /// <summary>Starts the timer. A skip delay longer than the time to close means that the button never appears.</summary>
    public virtual void InitializePopup(bool canBeSkipped, float delayToSkip, bool isClosingAfterTime, float secondsToWait)
    {
        this.canBeSkipped = canBeSkipped;
        closeButton?.Owner.SetActive(false);
        label?.Owner.SetActive(false);

        skipPopupTimer = new Timer(isClosingAfterTime ? secondsToWait : delayToSkip, isLoop: false);
        if (canBeSkipped)
            skipPopupTimer.AddEvent(ButtonActivationEvent, delayToSkip, _ => ActivateSkipButton());
        if (isClosingAfterTime)
            skipPopupTimer.AddEvent(ClosePopupEvent, secondsToWait, _ => Hide());
        skipPopupTimer.Start();
    }

    public virtual void ActivateSkipButton()
    {
        closeButton?.Owner.SetActive(true);
        if (canBeSkipped)
            label?.Owner.SetActive(true);
    }

    protected override void OnFrame(float deltaTime) => skipPopupTimer?.Update(deltaTime);

    protected override void CloseButton_OnClick()
    {
        closeButton!.Clicked -= CloseButton_OnClick;
        IsSkipped = true;
        base.CloseButton_OnClick();
    }
}
