using Engine;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the popup that asks before the game closes.</summary>
static class QuitGamePopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.QuitGamePopupScene)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<QuitGamePopup>("ui.quitgame.title", hasCross: false);
        popup.body = panel.AddText("ui.quitgame.body", TextSize.Large).Sized(700, 160).Get<LocalizedLabel>();
        var choice = panel.AddGroup("choice").Sized(700, 172);
        popup.yesButton = choice.AddButton(ButtonColor.Cream, "ui.quitgame.yes", 310).At(-182, 0);
        popup.closeButton = choice.AddButton(ButtonColor.Raspberry, "ui.quitgame.no", 310).At(182, 0);
        popup.yesButtonSfxPath = Sounds.Click;
    }
}
