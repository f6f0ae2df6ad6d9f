using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tween for an object that bounces in its cell.</summary>
public interface IObjectBounceTween
{
    Tween? GetBouncePositionTween(Transform transform, Vector3 initialPosition, Direction fallDirection, CurvePlacement bounceCurve);
}
