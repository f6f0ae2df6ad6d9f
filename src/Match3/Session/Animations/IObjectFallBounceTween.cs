using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tweens for an object that lands after a fall.</summary>
public interface IObjectFallBounceTween
{
    Tween? GetFallScaleTween(Transform transform, Vector3 initialScale, bool isNeedSwapCurves, int fallingCombo);

    Tween? GetFallPositionTween(Transform transform, Vector3 initialPosition, Direction fallDirection, int fallingCombo);
}
