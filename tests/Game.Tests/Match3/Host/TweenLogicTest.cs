using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Tweens;
using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public class TweenLogicTest : StartedGameTest
{
    const CurvePlacement Placement = (CurvePlacement)9999;

    readonly TweenLogicImplementation logic = new();
    readonly Transform piece = new SceneObject("piece").Transform;

    [Theory]
    [InlineData(Direction.Left, -5, 0)]
    [InlineData(Direction.Down, 0, -10)]
    [InlineData(Direction.None, 5, 10)]
    public void ABounceFollowsItsDirectionAndEndsWhereItBegan(Direction direction, float halfwayX, float halfwayY)
    {
        Use(new AnimationData { PositionShift = new Vector3(10, 20, 0) });
        logic.GetBouncePositionTween(piece, Vector3.Zero, direction, Placement);

        Pass(0.5f);
        AssertNear(new Vector3(halfwayX, halfwayY, 0), piece.LocalPosition);
        Pass(0.6f);
        Assert.Equal(Vector3.Zero, piece.LocalPosition);
    }

    [Fact]
    public void AScaleMotionNeedsACurveSetAndIgnoresAScaleLeftByAnotherMotion()
    {
        Assert.Null(logic.GetTapScaleTween(piece, Vector3.One, Placement));

        Use(new AnimationData { ScaleXCurve = AnimationCurve.Smooth((0, 1), (1, 2)) });
        logic.GetTapScaleTween(piece, new Vector3(0.9f, 0.9f, 1), Placement)!.Complete();
        Assert.Equal(new Vector3(2, 2, 1), piece.LocalScale);
    }

    [Theory]
    [InlineData(100, 55)]
    [InlineData(-100, -55)]
    public void AFlightFromAboveItsGoalBendsTheOtherWay(float startY, float halfwayY)
    {
        Use(new AnimationData { BezierPivot = new Vector3(0, 40, 0) });
        logic.GetFlyToUiPositionTween(piece, new Vector3(0, startY, 0), Placement, Vector3.Zero, 0);

        Pass(0.5f);
        AssertNear(new Vector3(0, halfwayY, 0), piece.Position);
    }

    [Theory]
    [InlineData(-3, 2)]
    [InlineData(0.5f, 3)]
    [InlineData(7, 4)]
    public void AFlightTakesLongerTheFurtherRightItBegins(float positionFactor, float seconds)
    {
        Use(new AnimationData { Time = 2, SpeedFactorFrom = 1, SpeedFactorTo = 2 });
        Assert.Equal(seconds, ((ValueTween)logic.GetFlyToUiRotationTween(piece, Placement, positionFactor)).Duration);
    }

    static void Use(AnimationData curves) => Visuals.Library.curves[Placement] = curves;

    static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.1f, $"{actual} is not {expected}");
}
