using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the <see cref="UnsavedSign"/> in the one corner that every screen leaves free.</summary>
static class UnsavedSignTemplate
{
    /// <summary>Above the screens and below the popups.</summary>
    const int Order = 40;

    internal static void Fill(UnsavedSign sign)
    {
        var canvas = sign.Owner.AddChild("sign").Add<Canvas>();
        canvas.SortingLayerName = "UI";
        canvas.SortingOrder = Order;
        sign.canvas = canvas;
        sign.plate = canvas.Add<CanvasGroup>();
        sign.plate.Alpha = 0;

        var plate = canvas.AddFrame("Interface/plate", 132, 164).Anchored(Anchor.BottomLeft).At(74, 92);
        plate.AddPicture("Interface/iconUnsaved").Sized(76, 76).At(0, 38);
        plate.AddWhiteText("ui.notkept.sign", TextSize.Small).Sized(124, 80).At(0, -34);
    }
}
