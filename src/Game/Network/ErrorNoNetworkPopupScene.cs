using Quenlith.Kit;

namespace Quenlith;

static class ErrorNoNetworkPopupScene
{
    internal static void Build()
    {
        var (_, panel) = Popups.Add<NoNetworkPopup>("ui.nonetwork.title", type: UiPopupType.Error);
        panel.AddText("ui.nonetwork.body", 50).Sized(700, 220);
    }
}
