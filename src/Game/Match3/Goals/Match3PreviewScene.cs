using Engine;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>The goals on a panel that drops in over the board.</summary>
static class Match3PreviewScene
{
    [SceneBuilder(ScenesNames.UiPopups.Match3TargetsPreview)]
    internal static void Build()
    {
        var popup = BoardOverlays.Add<Match3PreviewPopup>(BoardOverlays.Dim);
        popup.openSfxPath = Sounds.Open;
        var panel = popup.AddRaised("Interface/popupFrame", 900, 370).Sliding(popup, 0, 420).Fading(popup);
        panel.AddTitleRibbon("ui.preview.title", 640).Anchored(Anchor.Top).At(0, -34);
        popup.targets = panel.AddGoals(780).At(0, -26);
    }
}
