using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Quenlith;

/// <summary>Stretches its rectangle to other anchors and back; its content is drawn while it is stretched.</summary>
public class UiStretchElement : Component
{
    public Canvas contentCanvas = null!;
    public Vector2 endMinAnchor = Vector2.Zero;
    public Vector2 endMaxAnchor = Vector2.One;
    public float stretchDuration = 0.3f;
    public AnimationCurve animationCurve = AnimationCurve.Linear();

    public RectTransform RectTransform => field ??= Get<RectTransform>();

    /// <summary>Tweens from the anchors at its first use to the end anchors.</summary>
    public Sequence StretchSequence => field ??= new Sequence()
        .Append(RectTransform.AnchorMinTo(endMinAnchor, stretchDuration).Ease(animationCurve))
        .Join(RectTransform.AnchorMaxTo(endMaxAnchor, stretchDuration).Ease(animationCurve))
        .WithTarget(RectTransform).Kept().Paused();

    /// <summary>Plays forwards from the current position.</summary>
    public void PlayStretching()
    {
        StretchSequence.Play();
        contentCanvas.Enabled = true;
    }

    /// <summary>Plays backwards from the current position.</summary>
    public void HideStretching()
    {
        StretchSequence.PlayBackwards();
        contentCanvas.Enabled = false;
    }
}
