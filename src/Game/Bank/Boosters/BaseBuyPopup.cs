using System.Numerics;
using Engine.Interface;
using Engine.Tweens;

namespace Quenlith;

/// <summary>Base of the popups that sell for gems.</summary>
public class BaseBuyPopup : BasePopup
{
    const float PulseDelay = 0.8f;
    const float PulseDuration = 1.4f;

    static readonly Vector3 pulse = new(0.05f, 0.05f, 0);

    Sequence? sequence;

    /// <summary>Pulses the button while the popup lives, and stops pulsing the previous one.</summary>
    public void AddScaleAnimationToBuyButton(Button button)
    {
        sequence?.Kill();
        sequence = new Sequence().Append(button.Transform.PunchScale(pulse, PulseDuration, swings: 3, elasticity: 0.5f))
            .Delayed(PulseDelay).Looped().Unscaled().WithId(this);
    }

    protected override void OnDestroyed()
    {
        sequence?.Kill();
        base.OnDestroyed();
    }
}
