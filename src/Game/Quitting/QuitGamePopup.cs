using Engine.Text;
using Modules.Saving;

namespace Quenlith;

/// <summary>Asks before the game closes.</summary>
public class QuitGamePopup : QuestionPopup
{
    public LocalizedLabel body = null!;

    /// <summary>Saves the player's data, and changes the text to a warning if that fails.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        if (!CustomPlayerPrefs.Save())
            body.Term = "ui.quitgame.notkept";
    }

    protected override void YesButton_OnClick()
    {
        base.YesButton_OnClick();
        ApplicationManager.Instance.QuitApplication();
    }
}
