using Quenlith.Kit;

namespace Quenlith;

static class QuitGamePopupScene
{
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<QuitGamePopup>("ui.quitgame.title");
        panel.AddText("ui.quitgame.body", 50).Sized(700, 160);
        popup.yesButton = panel.AddButton(ButtonColor.Raspberry, "ui.quitgame.yes", 480);
        popup.yesButtonSfxPath = Sounds.Click;
    }
}
