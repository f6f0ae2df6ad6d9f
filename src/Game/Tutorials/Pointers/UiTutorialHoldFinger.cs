using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Quenlith.Tutorial;

/// <summary>A finger that holds its press while a ring of constant width closes in on its tip, also while the game is paused.</summary>
public sealed class UiTutorialHoldFinger : UiTutorialFinger
{
    /// <summary>The ring. It is no child of the finger's image, so it keeps its size while that shrinks.</summary>
    public Graphic outerCircle = null!;

    /// <summary>The hole of the ring.</summary>
    public RectTransform innerCircle = null!;

    /// <summary>The difference between the diameters of the two circles.</summary>
    public float circleLength = 20;

    public float finalCircleScale = 0.33f;

    Vector2 startOuterCircleSize;

    protected override void OnCreated() => startOuterCircleSize = outerCircle.RectTransform.Size;

    protected override void SetSequence()
    {
        StopDynamic(complete: false);
        image.Transform.LocalScale = Vector3.One;
        outerCircle.Alpha = 0;
        CloseRing(0);
        sequence = new Sequence()
            .Wait(Pause / 2)
            .Append(image.FadeTo(1, FadeDuration))
            .Join(outerCircle.FadeTo(1, FadeDuration))
            .Append(image.Transform.ScaleTo(ScaleMultiplier, ScaleDuration).Ease(Ease.InSine))
            .Append(Tween.Run(holdInterval, CloseRing).Ease(Ease.InSine))
            .Append(image.FadeTo(0, FadeDuration))
            .Join(outerCircle.FadeTo(0, FadeDuration))
            .Wait(Pause / 2)
            .Call(() => CloseRing(0))
            .Looped()
            .Unscaled();
    }

    void CloseRing(float progress)
    {
        var size = startOuterCircleSize * float.Lerp(1, finalCircleScale, progress);
        outerCircle.RectTransform.Size = size;
        innerCircle.Size = size - new Vector2(circleLength);
    }
}
