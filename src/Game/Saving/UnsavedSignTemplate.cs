using Engine.Drawing;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the <see cref="UnsavedSign"/> in the one corner that every screen leaves free.</summary>
static class UnsavedSignTemplate
{
    internal static void Fill(UnsavedSign sign)
    {
        var canvas = sign.Owner.AddChild("sign").Add<Canvas>();
        canvas.SortingLayerName = ScreenOrder.Layer;
        canvas.SortingOrder = ScreenOrder.UnsavedSign;
        sign.canvas = canvas;
        sign.plate = canvas.Add<CanvasGroup>();
        sign.plate.Alpha = 0;

        var plate = canvas.AddFrame("Interface/plate", 122, 164).Anchored(Anchor.BottomLeft).At(67, 90);
        plate.AddPicture("Interface/iconUnsaved").Sized(72, 72).At(0, 42);
        plate.AddWhiteText("ui.notkept.sign", TextSize.Small).Sized(120, 80).At(0, -24);
    }
}
