using Engine;
using Engine.Drawing;
using Engine.Text;

namespace Quenlith.Kit;

/// <summary>The frame that all popups share: a panel with a ribbon and a close button, over a blurred picture of what lies behind.</summary>
public static class Popups
{
    /// <summary>
    /// Builds a popup and its panel of that width. The panel stacks its children vertically and fits its height to them. A popup
    /// without the close cross needs another button that closes it.
    /// </summary>
    public static (T Popup, Image Panel) Add<T>(string titleTerm, float width = 860, UiPopupType type = UiPopupType.None,
        bool hasCross = true)
        where T : BasePopup, new()
    {
        var popup = Roots.Add<T>(typeof(T).Name);
        popup.popupType = type;
        popup.blurImage = popup.AddArea("backdrop", Color.White).Stretched().CatchingTouches();
        popup.blurImage.Material = MakeGlass();

        var panel = popup.AddRaised("Interface/popupFrame", width, 0).Stacked(36, new Border(0, 110, 0, 170)).Popping(popup);
        var ribbon = panel.AddFrame("Interface/ribbon", width - 220, 176).Anchored(Anchor.Top).At(0, -34).IgnoringLayout();
        ribbon.AddWhiteText(titleTerm, TextSize.Title).ShrinkToFit(36).Sized(width - 520, 100).At(0, 8);
        panel.AddPicture("Interface/ornamentFlowers").Anchored(Anchor.BottomLeft).At(54, 48).IgnoringLayout();
        if (hasCross)
            popup.closeButton = panel.AddRoundButton(ButtonColor.Raspberry, "iconClose").Anchored(Anchor.TopRight).At(-32, -40).IgnoringLayout();
        popup.openSfxPath = Sounds.Open;
        popup.closeButtonSfxPath = Sounds.Close;
        return (popup, panel);
    }

    /// <summary>The label on the ribbon of a popup's panel.</summary>
    public static Label TitleLabel(this Image panel) => panel.Transform.FindChild("ribbon/label")!.Get<Label>();

    static Material MakeGlass()
    {
        var settings = DynamicSettings.Instance;
        var material = new Material("Backdrop");
        material.Values.Set("_Size", settings.StarBlurValue);
        material.Values.Set("_AdditiveColor", settings.StartBlurAditiveColor);
        material.Values.Set("_MultiplyColor", settings.StartBlurMultiplayerColor);
        return material;
    }
}
