using Engine.Interface;

namespace Quenlith;

/// <summary>Base of the popups with a yes button. Closing the popup means no.</summary>
public abstract class QuestionPopup : BasePopup, IClosable
{
    public Button yesButton = null!;
    public string? yesButtonSfxPath;

    public void Close(bool immediately) => Quit(immediately);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        yesButton.Clicked += YesButton_OnClick;
    }

    protected override void OnDisabled()
    {
        yesButton.Clicked -= YesButton_OnClick;
        base.OnDisabled();
    }

    protected virtual void YesButton_OnClick() => AudioManager.PlayIfNamed(yesButtonSfxPath);
}
