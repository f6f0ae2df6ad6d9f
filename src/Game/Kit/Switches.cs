/*
 * Builds the whole row on one scene object, so the button and the on/off component share an owner
 * with the background. The component gets the button and the picture it has to change, and is
 * returned so that the caller can go on with it.
 */
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Quenlith.Kit;

/// <summary>Builds a popup's on/off row: an icon, a label and a toggle. A click anywhere on the row switches it.</summary>
public static class Switches
{
    const float Height = 140;
    const float Inset = 86;

    public static UiOnOffButon AddSwitch(this Component parent, string icon, string term, float width = 700)
    {
        var field = parent.AddFrame("Interface/well", width, Height).CatchingTouches();
        field.AddPicture($"Interface/{icon}").Anchored(Anchor.Left).At(Inset, 0);
        // The label gets 300 of the default 700; a width of 400 or less would leave it none.
        field.AddText(term, TextSize.Large).Aligned(TextAlignment.Left | TextAlignment.Middle).ShrinkToFit(30).Sized(width - 400, 80).At(-40, 0);
        var toggle = field.AddPicture("Interface/toggleOn").Anchored(Anchor.Right).At(-Inset - 26, 0);
        var button = field.Owner.Add<Button>();
        button.Style!.pressedScale = 0.97f;
        return field.Owner.Add<UiOnOffButon>(parts =>
        {
            parts.button = button;
            parts.buttonIcon = toggle;
            parts.onSprite = Sprite.Named("Interface/toggleOn");
            parts.offSprite = Sprite.Named("Interface/toggleOff");
        });
    }
}
