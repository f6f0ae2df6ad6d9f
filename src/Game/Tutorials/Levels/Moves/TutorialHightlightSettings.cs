using Engine.Animation;

namespace Quenlith.Tutorial;

/// <summary>How a piece of a taught move is nudged towards the other. The curves should end at 0; without one the motion is linear.</summary>
public sealed class TutorialHightlightSettings
{
    public TargetObjectType targetObjectType;
    public float time = 1;
    public float activityInterval = 1;
    public AnimationCurve? positionCurve;
    public float angleShift;
    public AnimationCurve? angleCurve;

    public TargetObjectType TargetType => targetObjectType;

    /// <summary>Seconds of one nudge.</summary>
    public float Time => time;

    /// <summary>Seconds of pause before each nudge.</summary>
    public float ActivityInterval => activityInterval;

    public AnimationCurve PositionCurve => positionCurve ?? Linear;

    public float AngleShift => angleShift;

    public AnimationCurve AngleCurve => angleCurve ?? Linear;

    static AnimationCurve Linear => AnimationCurve.Linear(0, 0, 1, 1);

    /// <summary>The cell towards which the other piece is nudged.</summary>
    public enum TargetObjectType
    {
        ReplacedCell = 0,
        Match3PartCell = 1,
    }
}
