using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Match3;

/// <summary>Flies a trail effect from one cell to another: up first, then down onto its target. The effect must loop until it is stopped.</summary>
public static class Animators
{
    const float EndShiftZ = -35;

    public static void CurvedDropTrail(Transform startTransform, Vector3 startedLocalPosition, Vector3 endPosition, FxType trail,
        CurvePlacement flyUpCurve, CurvePlacement dropDownCurve, Action? callback)
    {
        var effect = Visuals.Library[trail, startTransform, startTransform.Position + startedLocalPosition];
        CurvedDropTrail(endPosition, effect, flyUpCurve, dropDownCurve, callback);
    }

    public static void CurvedDropTrail(Transform startTransform, Vector3 startedLocalPosition, Vector3 endPosition, ColoredFxType trail,
        ObjectColor color, CurvePlacement flyUpCurve, CurvePlacement dropDownCurve, Action? callback)
    {
        var effect = Visuals.Library[trail, color, startTransform, startTransform.Position + startedLocalPosition];
        CurvedDropTrail(endPosition, effect, flyUpCurve, dropDownCurve, callback);
    }

    static void CurvedDropTrail(Vector3 endPosition, SceneObject? trail, CurvePlacement flyUpCurve, CurvePlacement dropDownCurve, Action? callback)
    {
        if (trail is null)
        {
            callback?.Invoke();
            return;
        }

        var up = Visuals.Library.Curves(flyUpCurve);
        var down = Visuals.Library.Curves(dropDownCurve);
        var transform = trail.Transform;
        var peak = MathF.Max(transform.Position.Y, endPosition.Y) + up.PositionShift.Y;

        transform.Registered(transform.MoveXTo(endPosition.X, up.Time + down.Time));
        transform.Registered(transform.MoveZTo(endPosition.Z + EndShiftZ, up.Time + down.Time));
        transform.Registered(new Sequence()
            .Append(transform.MoveYTo(peak, up.Time).Ease(up.PositionCurve))
            .Append(transform.MoveYTo(endPosition.Y, down.Time).Ease(down.PositionCurve))
            .Call(() =>
            {
                trail.Find<FxHandler>()?.StopFx(isCleanup: false);
                callback?.Invoke();
            }));
    }
}
