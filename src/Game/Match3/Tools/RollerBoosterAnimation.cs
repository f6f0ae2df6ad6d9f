using System.Numerics;
using Engine;
using Engine.Tweens;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>At the moment of impact sends its effects up, down, right and left, as fast as the board's cells are struck.</summary>
public class RollerBoosterAnimation : BoosterAnimation
{
    /// <summary>The effects are drawn heading up, and turned by the angle.</summary>
    static readonly (Vector3 Direction, float Angle)[] arms = [(Vector3.UnitY, 0), (-Vector3.UnitY, 180), (Vector3.UnitX, -90), (-Vector3.UnitX, 90)];

    public float animationLength = RollerInLvlBooster.AnimationLength;
    public float offset = RollerInLvlBooster.Offset;

    protected override void EventHandler_Hit()
    {
        foreach (var effect in IdleEffects)
            foreach (var (direction, angle) in arms)
                Roll(Place(effect), direction, angle);
        Strike();
    }

    void Roll(Transform roller, Vector3 direction, float angle)
    {
        roller.LocalAngle = angle;
        new Sequence().Append(roller.MoveTo(Transform.Position + direction * offset, animationLength)).Call(() => Owner.Destroy()).WithTarget(this);
    }
}
