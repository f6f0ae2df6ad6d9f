/*
 * Appends to the caller's sequence a slide of the highlight from its initial place to an x equal
 * to the base's SizeDelta.X; both ends are measured in OnStarted, which has to run before
 * StartAnimation.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Moves a highlight across a button as one step of the caller's sequence. Not used by the game.</summary>
public class AnswerButtonTween : Component
{
    public RectTransform baseRectTransform = null!;
    public Image specularImage = null!;

    Vector2 initialPosition;
    Vector2 targetPosition;

    public void StartAnimation(Sequence sequence, Ease ease, float duration, float timeout)
    {
        // The reset is itself a step, so the highlight jumps back only when the sequence gets
        // here. An inactive button adds nothing, not even the wait.
        if (Owner.IsActiveInHierarchy)
            sequence.Call(StopAnimation).Append(specularImage.RectTransform.AnchoredMoveTo(targetPosition, duration)).Ease(ease).Wait(timeout);
    }

    public void StopAnimation() => specularImage.RectTransform.AnchoredPosition = initialPosition;

    protected override void OnStarted()
    {
        initialPosition = specularImage.RectTransform.AnchoredPosition;
        targetPosition = new Vector2(baseRectTransform.SizeDelta.X, 0);
    }
}
