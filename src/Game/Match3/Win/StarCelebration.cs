using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Quenlith.Match3;

/// <summary>The star of the win popup: it whirls in, lands in a burst, and then sways before turning rays.</summary>
public class StarCelebration : Component
{
    /// <summary>The popup's panel comes first.</summary>
    const float Delay = 0.2f;

    /// <summary>As long as the run of the harp in the star's sound, which ends as it lands.</summary>
    const float FlightSeconds = 0.32f;

    const float FlightScale = 1.35f;
    const float SettleSeconds = 0.7f;
    const float SwayDegrees = 5;
    const float SwaySeconds = 1.4f;
    const float RayTurnSeconds = 24;

    public Transform star = null!;
    public Image rays = null!;

    /// <summary>Switched on as the star lands.</summary>
    public SceneObject burst = null!;

    protected override void OnCreated()
    {
        star.LocalScale = Vector3.Zero;
        rays.Transform.LocalScale = Vector3.Zero;
        burst.SetActive(false);
        rays.Transform.LocalRotateTo(-360, RayTurnSeconds).Relative().Looped();
        new Sequence()
            .Wait(Delay)
            .Call(() => AudioManager.PlayIfNamed("StarWon"))
            .Append(star.ScaleTo(FlightScale, FlightSeconds).Ease(Ease.OutQuad))
            .Join(star.LocalRotateTo(-360, FlightSeconds).Relative().Ease(Ease.OutQuad))
            .Call(() => burst.SetActive(true))
            .Append(star.ScaleTo(1, SettleSeconds).Ease(Ease.OutElastic))
            .Join(rays.Transform.ScaleTo(1, SettleSeconds).Ease(Ease.OutBack))
            .Append(star.LocalRotateTo(SwayDegrees, SwaySeconds / 2).Ease(Ease.InOutSine))
            .Call(() => star.LocalRotateTo(-SwayDegrees, SwaySeconds).Ease(Ease.InOutSine).Looped(kind: LoopKind.Yoyo))
            .WithTarget(this);
    }
}
