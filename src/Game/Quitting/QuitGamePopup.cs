namespace Quenlith;

/// <summary>Asks before the game closes.</summary>
public class QuitGamePopup : QuestionPopup
{
    protected override void YesButton_OnClick()
    {
        base.YesButton_OnClick();
        ApplicationManager.Instance.QuitApplication();
    }
}
