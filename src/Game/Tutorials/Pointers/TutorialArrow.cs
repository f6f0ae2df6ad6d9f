using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Tweens;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>An arrow that bobs towards a point, also while the game is paused. Its picture points to the left.</summary>
public sealed class TutorialArrow : TutorialNotifier
{
    const float BobDistance = 100;
    const float BobDuration = 1;

    /// <summary>From the point to the arrow's centre where it comes nearest, in widths of the arrow.</summary>
    const float NearestWidths = 1.2f;

    /// <summary>The point that it shows.</summary>
    public Vector3 Aim { get; private set; }

    /// <summary>The world rectangle that it covers while it bobs.</summary>
    public Rect Sweep { get; private set; }

    Vector2 Size => Get<RectTransform>().Size;

    public override void Initialize(Transform parent)
    {
        Transform.SetParent(parent);
        Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>Stands left of the point and touches it with its tip.</summary>
    public override void ChangePosition(Vector3 position) => Bob(position, -Vector3.UnitX, Size.X / 2, Size.X / 2 + BobDistance);

    /// <summary>Stands on the left or right side of the point, or points up or down at it.</summary>
    public override void ChangePosition(Vector3 position, Direction direction)
    {
        var side = direction switch
        {
            Direction.Left => -Vector3.UnitX,
            Direction.Up => -Vector3.UnitY,
            Direction.Down => Vector3.UnitY,
            _ => Vector3.UnitX,
        };
        var nearest = Size.X * NearestWidths;
        Bob(position, side, nearest + BobDistance, nearest);
    }

    void Bob(Vector3 aim, Vector3 side, float startDistance, float turnDistance)
    {
        var start = aim + side * startDistance;
        var turn = aim + side * turnDistance;
        Aim = aim;
        Sweep = Rect.Around(start.AsVector2(), Size).Join(Rect.Around(turn.AsVector2(), Size));
        Transform.LocalAngle = Rotations.AngleOf(side.AsVector2());
        Transform.Position = start;

        var rest = Transform.LocalPosition;
        StopDynamic(complete: false);
        sequence = new Sequence()
            .Append(Transform.LocalMoveTo(rest + turn - start, BobDuration).Ease(Ease.InOutSine))
            .Append(Transform.LocalMoveTo(rest, BobDuration).Ease(Ease.InOutSine))
            .Looped()
            .Unscaled();
    }
}
