using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Touch;

namespace Modules.Match3.Tests;

public sealed class EffectsTest : ViewTest
{
    readonly Transform place = new SceneObject("place").Transform;

    [Fact]
    public void AnEffectIsRemovedWhenTheParticlesOfAllItsSystemsAreDead()
    {
        var effect = EffectTemplate("burst").Instantiate();
        Pass(0.5f);
        Assert.True(effect.IsAlive());
        Pass(0.3f);
        Assert.False(effect.IsAlive());
    }

    [Fact]
    public void AFinishedEffectIsOfferedToThePoolUntilSomebodyTakesIt()
    {
        var handler = EffectTemplate("trail", loops: true).Instantiate().Get<FxHandler>();
        var offers = 0;
        FxHandler.VfxFinish += finished => finished.Owner.SetActive(++offers < 3);
        Pass(2);
        Assert.Equal(0, offers);

        handler.StopFx(isCleanup: true);
        Step(10);
        Assert.Equal(3, offers);
        Assert.True(handler.IsAlive());
    }

    [Fact]
    public void ATrailRisesDropsOntoItsTargetAndFadesThere()
    {
        Library.fxs[FxType.GiftOpenTrail] = EffectTemplate("trail", loops: true);
        Library.curves[CurvePlacement.GiftTrailStart] = new AnimationData { Time = 0.5f, PositionShift = new Vector3(0, 100, 0) };
        var arrivals = 0;
        Fly(FxType.GiftOpenTrail);
        var trail = place.Children[0];

        Pass(0.5f);
        Assert.Equal(100, trail.Position.Y, 0.01f);
        Pass(1.05f);
        AssertNear(new Vector3(200, -300, -35), trail.Position);
        Assert.Equal(1, arrivals);
        Pass(1);
        Assert.False(trail.IsAlive());

        Fly(FxType.MailBoxOpenTrail);
        Assert.Equal(2, arrivals);

        void Fly(FxType kind) => Animators.CurvedDropTrail(
            place, Vector3.Zero, new Vector3(200, -300, 0), kind, CurvePlacement.GiftTrailStart, CurvePlacement.GiftTrailFinish, () => arrivals++);
    }

    [Fact]
    public void AColorBallEffectCallsBackAndGoesAfterItsDelay()
    {
        Library.fxs[FxType.RainbowEnd] = EffectTemplate("end");
        var ball = place.Owner.AddChild("ball").Add<ColorBallVfx>();
        var isOver = false;
        ball.StopFx(spawnEndVfx: true, () => isOver = true, destroyDelay: 0.3f);

        Pass(0.25f);
        Assert.False(isOver);
        Pass(0.1f);
        Assert.True(isOver);
        Assert.NotNull(Assert.Single(place.Children).Find<FxHandler>());
    }

    [Fact]
    public void ABlastWavePushesAndLetsGo()
    {
        var wave = new BlastWaveSettings { radius = 300, distance = 40, inDuration = 0.1f, outDuration = 0.2f };
        place.Add<VisualAffectComponent>().Do(wave, length: 128, Vector3.UnitX);
        Pass(0.1f);
        AssertNear(new Vector3(40, 0, 0), place.LocalPosition);
        Pass(0.25f);
        AssertNear(Vector3.Zero, place.LocalPosition);
    }

    [Fact]
    public void AFlightToTheInterfaceEndsBehindItsTarget()
    {
        var flight = place.Add<FlyToGuiAnimator>();
        flight.moveParameters = new MoveParameters(null, MoveDuration: 5);
        flight.SetCustomMoveParameters(new MoveParameters(null, MoveDuration: 0.5f));
        flight.FlyToGui(new Vector3(300, 800, 0), zOrderShift: 2, delayToMove: 0.1f, curviness: 0.5f, null);
        Assert.Equal(-42, place.Position.Z);

        Pass(0.65f);
        AssertNear(new Vector3(300, 800, 58), place.Position);
        Assert.Null(flight.Tweener);
    }

    [Fact]
    public void TheResetAnimatorWaitsReturnsAndDisablesItself()
    {
        place.LocalPosition = new Vector3(10, 20, 0);
        var animator = place.Add<ResetPositionAnimator>();
        animator.Animate(delay: 0.2f);
        Pass(0.15f);
        AssertNear(new Vector3(10, 20, 0), place.LocalPosition);
        Pass(0.6f);
        AssertNear(new Vector3(0, 0, -1), place.LocalPosition);
        Assert.False(animator.Enabled);
    }

    [Fact]
    public void AColliderFollowsItsRectangleLessTheInsets()
    {
        var scaler = place.Add<BoxCollider2dScaler>();
        scaler.Left = 10;
        scaler.Top = 5;
        place.Get<RectTransform>().SizeDelta = new Vector2(100, 50);
        Step();

        var collider = place.Get<BoxCollider>();
        Assert.Equal((new Vector2(90, 45), new Vector2(5, -2.5f)), (collider.size, collider.offset));
    }
}
