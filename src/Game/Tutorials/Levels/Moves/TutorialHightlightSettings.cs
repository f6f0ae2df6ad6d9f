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

    /// <summary>The cell towards which the other piece is nudged.</summary>
    public enum TargetObjectType
    {
        ReplacedCell = 0,
        Match3PartCell = 1,
    }
}
