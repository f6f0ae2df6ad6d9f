using Quenlith.Kit;

namespace Quenlith;

static class QuitGamePopupScene
{
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<QuitGamePopup>("ui.quitgame.title", 860, 620);
        panel.AddText("ui.quitgame.body", 50).Sized(700, 200).At(0, 60);
        popup.yesButton = panel.AddButton(ButtonColor.Raspberry, "ui.quitgame.yes", 420).At(0, -150);
    }
}
