using Quenlith.Kit;

namespace Quenlith;

static class QuitGamePopupScene
{
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<QuitGamePopup>("Leaving?", 860, 620);
        panel.AddText("Your stories are kept.\nThey will wait for you.", 50).Sized(700, 200).At(0, 60);
        popup.yesButton = panel.AddButton(ButtonColor.Raspberry, "Quit", 420).At(0, -150);
    }
}
