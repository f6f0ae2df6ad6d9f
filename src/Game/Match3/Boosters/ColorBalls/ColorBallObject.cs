using System.Numerics;
using Engine;
using Engine.Tweens;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>One ray of a colour ball: a rainbow trail that speeds up towards its target and fades there.</summary>
public sealed class ColorBallObject : BoosterObject
{
    /// <summary>Seconds from the arrival until the trail has faded and the ray removes itself.</summary>
    const float FadeSeconds = 0.6f;

    SceneObject? trail;

    /// <summary>Takes the position at which the ray starts.</summary>
    public override BoosterObject Init(params object?[] settings)
    {
        Transform.Position = (Vector3)settings[0]!;
        trail = Visuals.Library[FxType.RainbowTrail, Transform, Transform.Position];
        trail?.SetActive(false);
        return this;
    }

    /// <summary>Takes the ray's index among those of its ball, the seconds of the flight, and the target's position.</summary>
    public override void Run(Action? callback, params object?[] settings)
    {
        var index = (int)settings[0]!;
        var duration = (float)settings[1]!;
        var target = (Vector3)settings[2]! + BoardObject.DefaultPosition;
        var flight = new Sequence()
            .Wait(index * ColorBallBooster.RayCastDelay)
            .Call(() => trail?.SetActive(true))
            .Append(Transform.MoveTo(target, duration).Ease(Ease.InCubic))
            .Call(() =>
            {
                trail?.Find<FxHandler>()?.StopFx(isCleanup: false);
                Visuals.Library.Play(FxType.RainbowRay, null, target);
                callback?.Invoke();
            })
            .Wait(FadeSeconds)
            .Call(() => Owner.Destroy());
        Match3TweenManager.AddTween(flight, Owner.Scene);
    }
}
