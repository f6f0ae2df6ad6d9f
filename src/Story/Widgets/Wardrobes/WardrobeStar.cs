using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>One star of the wardrobe's bar, lit or not.</summary>
public class WardrobeStar : Component
{
    const float SwapSeconds = 0.2f;
    const float GrowDelay = 0.03f;

    public Image starOnImage = null!;
    public Image starOffImage = null!;
    public AnimationCurve? showCurve;

    /// <summary>Active while the star is lit.</summary>
    public SceneObject particleObject = null!;

    Sequence? swapping;

    public bool IsShow { get; private set; }

    public void Show()
    {
        if (IsShow)
            return;

        IsShow = true;
        starOnImage.Transform.LocalScale = Vector3.Zero;
        Swap(starOffImage, starOnImage).Call(() => particleObject.SetActive(true));
    }

    public void Hide()
    {
        if (!IsShow)
            return;

        IsShow = false;
        particleObject.SetActive(false);
        Swap(starOnImage, starOffImage);
    }

    protected override void OnDestroyed() => swapping?.Kill();

    Sequence Swap(Image shrinking, Image growing)
    {
        swapping?.Kill();
        return swapping = StoryTweens.NewSequence()
            .Append(shrinking.Transform.ScaleTo(0, SwapSeconds))
            .Join(growing.Transform.ScaleTo(1, SwapSeconds).Delayed(GrowDelay).Ease(showCurve));
    }
}
