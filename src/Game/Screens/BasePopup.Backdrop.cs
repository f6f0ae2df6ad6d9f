using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Quenlith;

/// <summary>What lies behind a popup is blurred while it comes in, and clears up as the last one goes.</summary>
public partial class BasePopup
{
    const string Blur = "_Size";
    const string AdditiveColor = "_AdditiveColor";
    const string MultiplyColor = "_MultiplyColor";

    /// <summary>Seconds in which the picture behind a closing popup clears up.</summary>
    const float ClearingTime = 0.1f;

    /// <summary>Fills the screen behind the popup with what it covers.</summary>
    public Image? blurImage;

    static DynamicSettings Look => DynamicSettings.Instance;

    void BlurBackdrop()
    {
        if (blurImage?.Material is { } glass)
            Change(new Sequence(), glass, Look.EndBlurValue, Look.EndBlurAditiveColor, Look.EndBlurMultiplayerColor, ShowDuration);
    }

    void ClearBackdrop()
    {
        if (blurImage?.Material is { } glass)
            Change(new Sequence().Wait(HideDuration - ClearingTime), glass,
                Look.StarBlurValue, Look.StartBlurAditiveColor, Look.StartBlurMultiplayerColor, ClearingTime);
    }

    void Change(Sequence sequence, Material glass, float blur, Color added, Color multiplied, float duration) => sequence
        .Append(glass.FloatTo(Blur, blur, duration))
        .Join(glass.ColorTo(AdditiveColor, added, duration))
        .Join(glass.ColorTo(MultiplyColor, multiplied, duration))
        .Unscaled().WithTarget(blurImage);
}
