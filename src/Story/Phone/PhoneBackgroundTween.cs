/*
 * Fades the material behind the phone between a start and an end look by animating its blur and
 * two colours together. Initialize has to run first, as it gives the image its own material and
 * the start values. Showing and hiding share isShow, which their sequences change only on
 * completion.
 */
using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Blurs and tints what lies behind the phone.</summary>
public class PhoneBackgroundTween : Component
{
    const string Blur = "_Size";
    const string AdditiveColor = "_AdditiveColor";
    const string MultiplyColor = "_MultiplyColor";

    public Image blurImage = null!;
    public float duration;
    public float startBlurValue;
    public float endBlurValue;
    public Color startBlurAditiveColor;
    public Color endBlurAditiveColor;
    public Color startBlurMultiplayerColor;
    public Color endBlurMultiplayerColor;

    /// <summary>Whether the show sequence has completed.</summary>
    bool isShow;

    Sequence? hiding;

    Material Glass => blurImage.Material!;

    public void Initialize()
    {
        isShow = false;
        // Tweening a copy leaves the assigned material unchanged; Glass looks the material up on
        // each use, so from here on it returns the copy.
        blurImage.Material = Glass.Copy();
        Glass.Values.Set(Blur, startBlurValue);
        Glass.Values.Set(AdditiveColor, startBlurAditiveColor);
        Glass.Values.Set(MultiplyColor, startBlurMultiplayerColor);
    }

    public void ShowSequence()
    {
        // Comes before the check because the closing callback of the hide clears isShow; otherwise
        // a show during a hide would find it still true and start no blend.
        hiding?.Kill(complete: true);
        if (!isShow)
            BlendTo(endBlurValue, endBlurAditiveColor, endBlurMultiplayerColor).Call(() => isShow = true);
    }

    public void HideSequence()
    {
        if (!isShow)
            return;

        hiding = BlendTo(startBlurValue, startBlurAditiveColor, startBlurMultiplayerColor).Call(() =>
        {
            isShow = false;
            blurImage.catchesTouches = false;
        });
    }

    /// <summary>
    /// Join runs the colour tweens alongside the blur, so a duration of 0.5 takes 0.5 seconds in
    /// all, not 1.5.
    /// </summary>
    Sequence BlendTo(float blur, Color additive, Color multiply) => StoryTweens.NewSequence()
        .Append(Glass.FloatTo(Blur, blur, duration))
        .Join(Glass.ColorTo(AdditiveColor, additive, duration))
        .Join(Glass.ColorTo(MultiplyColor, multiply, duration));
}
