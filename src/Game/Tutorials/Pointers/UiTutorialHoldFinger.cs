using System.Numerics;
using Engine.Drawing;
using Engine.Tweens;

namespace Quenlith.Tutorial;

/// <summary>A finger that holds its press while a ring closes in on its tip, also while the game is paused.</summary>
public sealed class UiTutorialHoldFinger : UiTutorialFinger
{
    /// <summary>The ring. It lies beside the finger's image, so it keeps its size while that shrinks.</summary>
    public Image outerCircle = null!;

    public float finalCircleScale = 0.33f;

    protected override void SetSequence()
    {
        StopDynamic(complete: false);
        image.Transform.LocalScale = Vector3.One;
        outerCircle.Transform.LocalScale = Vector3.One;
        outerCircle.Alpha = 0;
        sequence = new Sequence()
            .Wait(Pause / 2)
            .Append(image.FadeTo(1, FadeDuration))
            .Join(outerCircle.FadeTo(1, FadeDuration))
            .Append(image.Transform.ScaleTo(ScaleMultiplier, ScaleDuration).Ease(Ease.InSine))
            .Append(outerCircle.Transform.ScaleTo(finalCircleScale, holdInterval).Ease(Ease.InSine))
            .Append(image.FadeTo(0, FadeDuration))
            .Join(outerCircle.FadeTo(0, FadeDuration))
            .Wait(Pause / 2)
            .Looped()
            .Unscaled();
    }
}
