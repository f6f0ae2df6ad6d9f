using Engine;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the popup for a network that can't be reached.</summary>
static class ErrorNoNetworkPopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.ErrorNoNetworkPopup)]
    internal static void Build()
    {
        var (_, panel) = Popups.Add<NoNetworkPopup>("ui.nonetwork.title", type: UiPopupType.Error);
        panel.AddPicture("Shop/noNetwork");
        panel.AddText("ui.nonetwork.body", TextSize.Large).Sized(700, 220);
    }
}
