using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules;
using Modules.Match3;
using Modules.Match3.Animations;

namespace Quenlith.Match3;

/// <summary>
/// Turns the curve sets of the visuals library into the motions of the board. The caller owns each tween. A scale tween is null
/// for a placement without a curve set; all others fall back on the default set.
/// </summary>
public class TweenLogicImplementation : IObjectTapTween, IObjectFallBounceTween, IObjectBounceTween, IObjectSwapTween,
    IDestroyingObjectTween, IFlyToUiObjectTween, IFlyOverScreenTween, IColorBallEndTween
{
    public Tween? GetTapScaleTween(Transform transform, Vector3 initialScale, CurvePlacement bounceCurve) =>
        Scale(transform, initialScale, bounceCurve);

    public Tween? GetFallScaleTween(Transform transform, Vector3 initialScale, bool isNeedSwapCurves, int fallingCombo) =>
        Scale(transform, initialScale, Visuals.Library.GetFallDataByCombo(fallingCombo), isNeedSwapCurves);

    public Tween GetFallPositionTween(Transform transform, Vector3 initialPosition, Direction fallDirection, int fallingCombo) =>
        GetBouncePositionTween(transform, initialPosition, fallDirection, Visuals.Library.GetFallDataByCombo(fallingCombo));

    /// <summary>Ends exactly where it began, whatever value its curve ends on.</summary>
    public Tween GetBouncePositionTween(Transform transform, Vector3 initialPosition, Direction fallDirection, CurvePlacement bounceCurve)
    {
        var curves = Visuals.Library.Curves(bounceCurve);
        var bounce = new Bounce(transform, initialPosition, fallDirection, curves);
        return Tween.Run(curves.Time, bounce, static (bounce, progress) => bounce.Show(progress)).WithTarget(transform);
    }

    public Tween? GetSwapScaleTween(Transform transform, Vector3 initialScale, CurvePlacement swapCurve) =>
        Scale(transform, initialScale, swapCurve);

    public Tween GetSwapPositionTween(Transform transform, Vector3 initialPosition, CurvePlacement swapCurve, Vector3 finishPosition,
        bool isLocalCoordinates)
    {
        var curves = Visuals.Library.Curves(swapCurve);
        var offset = finishPosition - initialPosition + Vector3.UnitZ * curves.PositionShift.Z;
        return Move(transform, initialPosition, offset, curves, isLocalCoordinates);
    }

    public Tween GetDestroyColorTween(SpriteRenderer source, Color initialColor, CurvePlacement colorCurve) =>
        Tint(source, initialColor, colorCurve);

    public Tween? GetDestroyScaleTween(Transform transform, Vector3 initialScale, CurvePlacement swapCurve) =>
        Scale(transform, initialScale, swapCurve);

    public Tween GetDestroyPositionTween(Transform transform, Vector3 initialPosition, CurvePlacement positionCurve, Vector3 targetPosition) =>
        Move(transform, initialPosition, targetPosition - initialPosition, Visuals.Library.Curves(positionCurve), isLocal: false);

    public Tween GetFlyColorTween(SpriteRenderer source, Color initialColor, CurvePlacement colorCurve) =>
        Tint(source, initialColor, colorCurve);

    public Tween? GetFlyToUiScaleTween(Transform transform, CurvePlacement scaleCurve, float positionFactor) =>
        Visuals.Library[scaleCurve, false] is { } curves
            ? Drive(transform, FlightTime(curves, positionFactor), progress => transform.LocalScale = ScaleAt(curves, progress))
            : null;

    public Tween GetFlyToUiPositionTween(Transform transform, Vector3 initialPosition, CurvePlacement positionCurve, Vector3 targetPosition,
        float positionFactor)
    {
        var curves = Visuals.Library.Curves(positionCurve);
        var end = targetPosition + curves.PositionShift;
        var bend = curves.BezierPivot;
        if (curves.IsInvertPivotY && initialPosition.Y > end.Y)
            bend.Y = -bend.Y;

        return Drive(transform, FlightTime(curves, positionFactor), progress =>
            transform.Position = Bezier.GetQuadraticPoint(initialPosition, end, initialPosition + bend, curves.PositionCurve.Evaluate(progress)));
    }

    public Tween GetFlyToUiRotationTween(Transform transform, CurvePlacement rotationCurve, float positionFactor)
    {
        var curves = Visuals.Library.Curves(rotationCurve);
        return Drive(transform, FlightTime(curves, positionFactor), progress =>
            transform.Angle = curves.AngleCurve.Evaluate(progress) * curves.AngleShift);
    }

    public Tween? GetColorBallScaleTween(Transform transform, Vector3 initialScale, CurvePlacement swapCurve) =>
        Scale(transform, initialScale, swapCurve);

    public Tween GetFlyOverScreenScaleTween(Transform transform, CurvePlacement startCurve, CurvePlacement finishCurve) =>
        new Sequence().Append(Scale(transform, Vector3.One, startCurve)).Append(Scale(transform, Vector3.One, finishCurve));

    /// <summary>Carries the object at once from the view of the board's camera into that of the interface's camera.</summary>
    public Tween GetFlyOverScreenPositionTween(Transform transform, CurvePlacement startCurve, CurvePlacement finishCurve, Vector3 signs)
    {
        var start = Visuals.Library.Curves(startCurve);
        var finish = Visuals.Library.Curves(finishCurve);
        var betweenCameras = UiManager.Instance.UiCamera.Transform.Position - Match3Camera.EngineCamera.Transform.Position;
        transform.Position += betweenCameras with { Z = 0 };

        var lifted = transform.Position + start.PositionShift * signs;
        return new Sequence()
            .Append(transform.MoveTo(lifted, start.Time).Ease(start.PositionCurve))
            .Append(transform.MoveTo(lifted + Vector3.UnitX * Screen.Width, finish.Time).Ease(finish.PositionCurve));
    }

    /// <summary>An object that is caught in the middle of another scale motion is scaled around its full size.</summary>
    static ValueTween? Scale(Transform transform, Vector3 initialScale, CurvePlacement placement, bool swapsAxes = false)
    {
        if (Visuals.Library[placement, false] is not { } curves)
            return null;

        var scaling = new Scaling(transform, initialScale.X == 1 ? initialScale : Vector3.One, swapsAxes, curves);
        return Tween.Run(curves.Time, scaling, static (scaling, progress) => scaling.Show(progress)).WithTarget(transform);
    }

    static ValueTween Move(Transform transform, Vector3 start, Vector3 offset, AnimationData curves, bool isLocal) =>
        Drive(transform, curves.Time, progress =>
        {
            var position = start + offset * curves.PositionCurve.Evaluate(progress);
            if (isLocal)
                transform.LocalPosition = position;
            else
                transform.Position = position;
        });

    static ValueTween Tint(Visual source, Color initialColor, CurvePlacement placement)
    {
        var curves = Visuals.Library.Curves(placement);
        var tinting = new Tinting(source, initialColor, curves);
        return Tween.Run(curves.Time, tinting, static (tinting, progress) => tinting.Show(progress)).WithTarget(source);
    }

    static ValueTween Drive(object target, float seconds, Action<float> show) => Tween.Run(seconds, show).WithTarget(target);

    static Vector3 ScaleAt(AnimationData curves, float progress) =>
        new(curves.ScaleXCurve.Evaluate(progress), curves.ScaleYCurve.Evaluate(progress), 1);

    /// <summary>Objects from different columns take different times, so that they reach the panel one after the other.</summary>
    static float FlightTime(AnimationData curves, float positionFactor) =>
        curves.Time * float.Lerp(curves.SpeedFactorFrom, curves.SpeedFactorTo, Math.Clamp(positionFactor, 0, 1));

    static Vector3 Along(Direction direction, Vector3 shift) => direction switch
    {
        Direction.Left => new Vector3(-shift.X, 0, shift.Z),
        Direction.Right => new Vector3(shift.X, 0, shift.Z),
        Direction.Up => new Vector3(0, shift.Y, shift.Z),
        Direction.Down => new Vector3(0, -shift.Y, shift.Z),
        _ => shift,
    };

    // Every piece that lands or fades starts several of these, so they are values and not closures.
    readonly record struct Bounce(Transform Transform, Vector3 Rest, Direction Direction, AnimationData Curves)
    {
        public void Show(float progress) => Transform.LocalPosition =
            progress < 1 ? Rest + Along(Direction, Curves.PositionShift) * Curves.PositionCurve.Evaluate(progress) : Rest;
    }

    readonly record struct Scaling(Transform Transform, Vector3 BaseScale, bool SwapsAxes, AnimationData Curves)
    {
        public void Show(float progress)
        {
            var scale = ScaleAt(Curves, progress);
            Transform.LocalScale = BaseScale * (SwapsAxes ? new Vector3(scale.Y, scale.X, 1) : scale);
        }
    }

    readonly record struct Tinting(Visual Visual, Color Start, AnimationData Curves)
    {
        public void Show(float progress) => Visual.Color = Color.Lerp(Start, Curves.Color, Curves.ColorCurve.Evaluate(progress));
    }
}
