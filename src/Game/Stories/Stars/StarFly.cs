/*
 * Builds the flight of one star as a sequence that StarsCounter delays and joins with those of the
 * other stars. The star fades in, then grows, moves, stretches and fades out in parallel, and
 * finally destroys itself. Its spin is a separate tween outside that sequence.
 */
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Tweens;

namespace Quenlith.Story;

/// <summary>One star of a payment, which spins from the counter to what is bought.</summary>
public class StarFly : Component
{
    const string Sound = "StarFly";
    const float GrowSeconds = 0.15f;
    const float FadeOutSeconds = 0.05f;
    const float SpinDegrees = 210;
    const float SpinSeconds = 0.05f;

    public Image image = null!;
    public float fadeDuration = 0.1f;
    /// <summary>
    /// Must not be less than FadeOutSeconds, since the fade-out is delayed by the difference: 0.3 -
    /// 0.05 = 0.25 seconds.
    /// </summary>
    public float moveDuration = 0.3f;
    public float starScaleYValue = 1.2f;
    public AnimationCurve? moveXAnimationCurve;
    public AnimationCurve? moveYAnimationCurve;
    public AnimationCurve? scaleAnimationCurve;
    public float targetScaleValue = 1.3f;
    public AnimationCurve? targetScaleCurve;

    /// <summary>The flight, at whose end the star is destroyed.</summary>
    public Sequence PlaySequence(Transform target)
    {
        // Hidden at once, because a later star waits on the counter for its turn.
        image.Alpha = 0;
        image.Transform.LocalRotateTo(SpinDegrees, SpinSeconds).Relative().Looped(kind: LoopKind.Incremental).Unscaled();
        return new Sequence()
            .Call(() => AudioManager.PlayIfNamed(Sound))
            .Append(image.FadeTo(1, fadeDuration))
            .Append(Transform.ScaleTo(targetScaleValue, GrowSeconds).Ease(targetScaleCurve))
            .Join(Transform.MoveXTo(target.Position.X, moveDuration).Ease(moveXAnimationCurve))
            .Join(Transform.MoveYTo(target.Position.Y, moveDuration).Ease(moveYAnimationCurve))
            .Join(Transform.ScaleYTo(starScaleYValue, moveDuration).Ease(scaleAnimationCurve))
            .Join(image.FadeTo(0, FadeOutSeconds).Delayed(moveDuration - FadeOutSeconds))
            .Call(() => Owner.Destroy());
    }

    /// <summary>
    /// Killing the returned sequence doesn't stop the spin, so it is ended here by its target.
    /// </summary>
    protected override void OnDestroyed() => Tween.KillByTarget(image.Transform);
}
