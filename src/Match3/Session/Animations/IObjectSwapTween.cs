using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3.Animations;

/// <summary>The host's tweens for swaps, also those that fail.</summary>
public interface IObjectSwapTween
{
    Tween? GetSwapScaleTween(Transform transform, Vector3 initialScale, CurvePlacement swapCurve);

    Tween? GetSwapPositionTween(
        Transform transform, Vector3 initialPosition, CurvePlacement swapCurve, Vector3 finishPosition, bool isLocalCoordinates);
}
