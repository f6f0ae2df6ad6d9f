using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tween for a tapped object.</summary>
public interface IObjectTapTween
{
    Tween? GetTapScaleTween(Transform transform, Vector3 initialScale, CurvePlacement bounceCurve);
}
