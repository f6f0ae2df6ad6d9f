using Engine.Interface;

namespace Quenlith;

/// <summary>Asks before the game closes.</summary>
public class QuitGamePopup : BasePopup, IClosable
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

    void YesButton_OnClick()
    {
        AudioManager.PlayButtonSfx(yesButtonSfxPath);
        ApplicationManager.Instance.QuitApplication();
    }
}
