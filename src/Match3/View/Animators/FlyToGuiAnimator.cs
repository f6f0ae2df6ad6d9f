using System.Numerics;
using Engine;
using Engine.Tweens;
using Modules.SceneObjects;

namespace Modules.Match3;

/// <summary>
/// Flies its object along a curve to a target in the interface, in front of it, and leaves it behind that target. Not used by the game.
/// </summary>
public sealed class FlyToGuiAnimator : Component
{
    const float FlightShiftZ = -40;
    const float ArrivalShiftZ = 100;
    const int PathPoints = 30;

    public MoveParameters moveParameters;

    MoveParameters? customMoveParameters;

    /// <summary>The running flight; null when idle.</summary>
    public Tween? Tweener { get; private set; }

    public void SetCustomMoveParameters(MoveParameters parameters) => customMoveParameters = parameters;

    public Transform GetTweenTarget() => Transform;

    public void FlyToGui(Vector3 movementTransformPosition, float zOrderShift, float delayToMove, float curviness, Action? callback)
    {
        var target = movementTransformPosition + new Vector3(0, 0, FlightShiftZ - zOrderShift);
        Transform.SetGlobalPositionZ(target.Z);

        var (curve, duration) = customMoveParameters ?? moveParameters;
        var path = Bezier.GetQuadraticCurve(Transform.Position, target, curviness, PathPoints);
        Tweener = Transform.Follow(path, duration, isSmooth: true).Ease(curve).Delayed(delayToMove).WhenDone(() =>
        {
            Transform.SetGlobalPositionZ(target.Z + ArrivalShiftZ);
            callback?.Invoke();
            Tweener = null;
        });
    }
}
