using System.Numerics;
using Engine;
using Engine.Animation;

namespace Modules.Match3;

/// <summary>The curve set that times and shapes one motion. Its curves run over the motion's progress from 0 to 1.</summary>
public sealed class AnimationData
{
    public static readonly AnimationCurve Linear = AnimationCurve.Linear();

    /// <summary>The constant 1.</summary>
    public static readonly AnimationCurve HorizontalOne = AnimationCurve.Constant(1);

    readonly AnimationCurve? scaleYCurve;

    /// <summary>The duration in seconds.</summary>
    public float Time { get; init; } = 1;

    /// <summary>Multiplies the duration of a flight that starts at the left edge of the board.</summary>
    public float SpeedFactorFrom { get; init; } = 1;

    /// <summary>Multiplies the duration of a flight that starts at the right edge of the board.</summary>
    public float SpeedFactorTo { get; init; } = 1;

    /// <summary>Whether the height follows <see cref="ScaleXCurve"/> too.</summary>
    public bool IsUniformScale { get; init; } = true;

    /// <summary>Multiplies the object's initial width.</summary>
    public AnimationCurve ScaleXCurve { get; init; } = HorizontalOne;

    /// <summary>Multiplies the object's initial height.</summary>
    public AnimationCurve ScaleYCurve
    {
        get => IsUniformScale ? ScaleXCurve : scaleYCurve ?? HorizontalOne;
        init => scaleYCurve = value;
    }

    /// <summary>Added to the target of a move; the reach of a bounce; the rise of a trail's flight.</summary>
    public Vector3 PositionShift { get; init; }

    /// <summary>From the start of a curved flight to its control point.</summary>
    public Vector3 BezierPivot { get; init; }

    /// <summary>Whether the control point is mirrored for an object that starts above its target.</summary>
    public bool IsInvertPivotY { get; init; } = true;

    /// <summary>The fraction of the distance covered.</summary>
    public AnimationCurve PositionCurve { get; init; } = Linear;

    /// <summary>The colour that a colour motion ends with.</summary>
    public Color Color { get; init; } = Color.White.WithAlpha(0);

    public AnimationCurve ColorCurve { get; init; } = Linear;

    /// <summary>Degrees that <see cref="AngleCurve"/> multiplies.</summary>
    public float AngleShift { get; init; }

    public AnimationCurve AngleCurve { get; init; } = Linear;
}
