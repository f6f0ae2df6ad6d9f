using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>The frame of the popups that pass over the board without blurring it. A tap anywhere is their close button.</summary>
static class BoardOverlays
{
    internal static readonly Color Dim = new(0.2f, 0.05f, 0.16f, 0.55f);

    internal static T Add<T>(Color shade, UiPopupType type = UiPopupType.None) where T : BasePopup, new()
    {
        var popup = Roots.Add<T>(typeof(T).Name);
        popup.popupType = type;
        popup.isNeedMuteSounds = false;
        popup.AddArea("shade", shade).Stretched().CatchingTouches().Fading(popup);
        popup.closeButton = popup.AddArea("anywhere", Color.Clear).Stretched().CatchingTouches().Owner.Add<Button>();
        popup.closeButton.Style = null;
        return popup;
    }

    internal static Image AddTitleRibbon(this Component parent, string term, float width)
    {
        const float TailsWidth = 300;
        var ribbon = parent.AddFrame("Interface/ribbon", width, 176);
        ribbon.AddWhiteText(term, TextSize.Title).ShrinkToFit(TextSize.Caption).Sized(width - TailsWidth, 100).At(0, 8);
        return ribbon;
    }
}
