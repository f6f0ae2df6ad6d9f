using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>Moves the board's camera from one level part to the next.</summary>
public sealed class CameraMovement : Component
{
    public bool IsWorking { get; private set; }

    public void MoveCameraToNextPosition(Vector3 nextPosition, Action? callback)
    {
        IsWorking = true;
        var curves = Visuals.Library.Curves(CurvePlacement.CameraMovement);
        this.Registered(Transform.MoveTo(nextPosition, curves.Time).Ease(curves.PositionCurve).WhenDone(() =>
        {
            IsWorking = false;
            Tween.KillByTarget(Transform);
            Match3LevelsManager.Host.SaveCameraPosition();
            callback?.Invoke();
        }));
    }
}
