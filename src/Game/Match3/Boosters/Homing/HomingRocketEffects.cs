using Engine;
using Engine.Animation;
using Engine.Particles;
using Modules.Match3;
using static Quenlith.Match3.BoosterMotions;

namespace Quenlith.Match3;

/// <summary>The charge, flight and hit of a homing rocket.</summary>
static class HomingRocketEffects
{
    const float ChargeSeconds = 0.22f;
    const float FlightSeconds = 0.85f;

    static readonly Color flame = new(1, 0.55f, 0.15f);

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.fxs[FxType.RocketRaysEnergy] = Charge();
        library.fxs[FxType.RocketStart] = Exhaust();
        library.fxs[FxType.RocketTargetHighlight] = Sight();
        library.fxs[FxType.RocketExplosion] = Explosion();

        // The scale is the size that the rocket swells to as it lifts off the board.
        library.curves[CurvePlacement.RocketFly] = new AnimationData
        {
            Time = FlightSeconds,
            PositionCurve = Curves.Slopes(start: 0.45f, end: 1.9f),
            ScaleXCurve = AnimationCurve.Constant(1.25f),
        };
        library.boostersWaves[ObjectType.RocketBooster] = Wave(radius: 280, push: 26, Shake(strength: 6, seconds: 0.2f));
        library.boostersComboWaves[BoosterType.TargetBomb] = Wave(radius: 680, push: 58, Shake(strength: 20, seconds: 0.4f));
    }

    /// <summary>The rocket waits for as long as the first layer emits.</summary>
    static Effect Charge() => new Effect("RocketRaysEnergy", SortingLayerNames.BoardMask)
        .Flash(Palette.Gold, size: 380, seconds: 0.35f).With(flash => flash.duration = ChargeSeconds)
        .Ring(Palette.Cream, size: 330, seconds: ChargeSeconds).With(ring => ring.sizeOverLife = Curves.Swing((0, 1), (1, 0.3f)))
        .Puff(Palette.Cream.WithAlpha(0.8f), count: 6, size: 110).With(clouds =>
        {
            clouds.bursts = [new Burst(0.04f, 6)];
            clouds.simulatesInWorld = true;
        });

    static Effect Exhaust() => new Effect("RocketStart", SortingLayerNames.BoardMask)
        .Layer("smoke", Palette.Cream.WithAlpha(0.7f), smoke =>
        {
            smoke.loops = true;
            smoke.simulatesInWorld = true;
            smoke.distanceRate = 1 / 26f;
            smoke.life = (0.35f, 0.5f);
            smoke.size = (54, 78);
            smoke.speed = (10, 40);
            smoke.angle = (0, 360);
            smoke.sizeOverLife = Curves.Swing((0, 0.45f), (1, 1));
            smoke.colorOverLife = new Gradient((0, Palette.Gold), (0.25f, Color.White), (1, Color.White.WithAlpha(0)));
        })
        .Wake(Palette.Gold, spacing: 55)
        .Ribbon(new Gradient((0, Palette.Cream), (0.3f, Palette.Gold), (1, flame.WithAlpha(0))), width: 44, seconds: 0.2f);

    /// <summary>A sight that closes in on the target for as long as the rocket is on its way.</summary>
    static Effect Sight() => new Effect("RocketTargetHighlight")
        .Layer("sight", Palette.Cream, sight =>
        {
            sight.bursts = [new Burst(0, 1)];
            sight.life = ChargeSeconds + FlightSeconds + 0.05f;
            sight.size = 160;
            sight.spin = -160;
            sight.sizeOverLife = Curves.Swing((0, 2.2f), (0.25f, 1), (0.5f, 1.12f), (0.75f, 0.98f), (1, 0.9f));
            sight.colorOverLife = new Gradient((0, Color.White.WithAlpha(0)), (0.2f, Color.White));
        });

    static Effect Explosion() => new Effect("RocketExplosion")
        .Puff(Palette.Cream.WithAlpha(0.85f), count: 7, size: 130)
        .Flash(flame, size: 460, seconds: 0.3f)
        .Flash(Palette.Cream, size: 280, seconds: 0.2f)
        .Ring(Palette.Gold, size: 360)
        .Debris(Palette.Gold, count: 6, "star")
        .Sparks(Palette.Cream, count: 7, reach: 170)
        .WithSound("HomingHit");
}
