/*
 * Fills the library with layered particle effects, stored by effect type. The explosions share one
 * recipe in which most sizes and speeds are multiples of a single reach, so a bigger blast keeps
 * its proportions; the three largest get an extra ring. The hammer hit and the rocket trail are
 * put together from layers of their own. The chained calls add layers in order, and a With call
 * adjusts the layer added just before it, so moving one changes a different layer.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The effects of rockets and bombs going off, alone and in pairs, and of the hammer.</summary>
static class BlastEffects
{
    static readonly Color fire = new(1, 0.55f, 0.18f);

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        // BaseRocketObject fetches this entry when a rocket starts, scales it to the board and
        // hangs the rocket's sprite on it. Unless told to remove it at once, it later detaches the
        // trail and lets it fade.
        library.fxs[FxType.RocketTrail] = RocketTrail();
        library.fxs[FxType.CrackerExplosion] = Blast("CrackerExplosion", reach: 110, confetti: 6);
        library.fxs[FxType.BombExplosion] = Blast("BombExplosion", reach: 220, confetti: 16);
        // The extra ring has to be wider than the blast's own, which is three times the reach:
        // 1110 here, against 1500.
        library.fxs[FxType.BombExplosionLarge] = Blast("BombExplosionLarge", reach: 370, confetti: 36).Echo(Palette.Rose, size: 1500);
        library.fxs[FxType.RocketCrossBlast] = Blast("RocketCrossBlast", reach: 170, confetti: 14).Echo(Palette.Sky, size: 760);
        library.fxs[FxType.BombRocketBlast] = Blast("BombRocketBlast", reach: 290, confetti: 28).Echo(Palette.Sky, size: 1300);
        library.fxs[FxType.HammerBoosterHit] = new Effect("HammerBoosterHit")
            .Puff(Palette.Cream.WithAlpha(0.45f), count: 10, size: 260)
            .Burst(Palette.Gold, size: 760, glow: 0)
            .Burst(Palette.Cream, size: 440, seconds: 0.18f)
            .Ring(Palette.Cream.WithAlpha(0.45f), size: 900, seconds: 0.4f)
            .Sparks(Palette.Gold, count: 14, reach: 340);
    }

    /// <summary>A ball of fire with rays, a shock ring and confetti.</summary>
    /// <param name="reach">From the centre to the edge of the fire.</param>
    static Effect Blast(string name, float reach, int confetti) => new Effect(name, TarvoSortingLayerNames.BoardMaskUpper)
        .Puff(Palette.Rose.WithAlpha(0.55f), count: 8, size: 0.85f * reach)
        .With(smoke => smoke.life = (0.45f, 0.6f))
        .Burst(fire, size: 3 * reach, seconds: 0.3f, glow: 0)
        .Puff(fire, count: 8, size: 0.7f * reach)
        .With(flames =>
        {
            // Replaces the single fire colour given to the layer with two, and the shorter life
            // lets the flames go out before the smoke behind them, which lasts at least 0.45
            // seconds.
            flames.colors = [fire, Palette.Gold];
            flames.life = (0.25f, 0.36f);
            flames.colorOverLife = EffectLayers.FadeOut;
        })
        .Burst(Palette.Gold, size: 2.2f * reach, seconds: 0.24f, glow: 0)
        .Burst(Palette.Cream, size: 1.4f * reach, seconds: 0.17f)
        .Ring(Palette.Gold.WithAlpha(0.45f), size: 3 * reach)
        .Sparks(Palette.Gold.Lighter(), count: confetti / 2, reach: 1.25f * reach, seconds: 0.55f)
        .Confetti(confetti, speed: 4.5f * reach);

    /// <summary>A star of rays that shoots out.</summary>
    internal static Effect Burst(this Effect effect, Color color, float size, float seconds = 0.26f, float glow = 0.3f) =>
        effect.Layer("burst", color, rays =>
        {
            // One picture at time zero makes the whole star, so its size is that of the complete
            // burst and not of a single ray.
            rays.bursts = [new Burst(0, 1)];
            rays.life = seconds;
            rays.size = size;
            rays.angle = (0, 360);
            rays.spin = 60;
            rays.Glow = glow;
            // The star opens from 30% to full size in the first 60% of its life, while fading
            // starts at 35%. With the default 0.26 seconds it begins to fade after about 0.09 and
            // is fully open after about 0.16.
            rays.sizeOverLife = Curves.Swing((0, 0.3f), (0.6f, 1));
            rays.colorOverLife = new Gradient((0.35f, Color.White), (1, Color.White.WithAlpha(0)));
        });

    /// <summary>A second, wider ring that marks the blast of a pair.</summary>
    static Effect Echo(this Effect effect, Color color, float size) => effect.Ring(color.WithAlpha(0.4f), size, seconds: 0.55f);

    /// <summary>
    /// The speed passed in is the upper limit and the slowest bits get 45% of it. A bomb with a
    /// reach of 220 passes 990, so its bits start at about 446 to 990 and fill the area instead of
    /// forming a ring.
    /// </summary>
    static Effect Confetti(this Effect effect, int count, float speed) => effect.Debris(Palette.Cream, count, "shard", "bead").With(bits =>
    {
        bits.colors = [.. Looks.Colors.Select(Palette.Of)];
        bits.spread = 360;
        bits.life = (0.6f, 0.9f);
        bits.speed = (0.45f * speed, speed);
        bits.gravity = 1300;
    });

    /// <summary>The flash of the launch, then smoke, fire and sparks that stay where the rocket has been.</summary>
    static Effect RocketTrail() => new Effect("RocketTrail", TarvoSortingLayerNames.BoardMaskUpper)
        .Streak("smoke", Palette.Cream.WithAlpha(0.3f), size: 100, seconds: 0.5f, glow: 0)
        .Streak("dot", fire.WithAlpha(0.7f), size: 150, seconds: 0.28f, glow: 0.1f)
        .Streak("dot", Palette.Gold.Lighter(), size: 80, seconds: 0.18f, glow: 0.3f)
        .Wake(Palette.Gold.Lighter(), spacing: 44)
        .Burst(Palette.Gold, size: 260, seconds: 0.16f, glow: 0)
        .With(launch => launch.simulatesInWorld = true);

    /// <summary>An unbroken band behind an effect that moves, which thins out towards its end.</summary>
    internal static Effect Streak(this Effect effect, string picture, Color color, float size, float seconds, float glow) =>
        effect.Layer(picture, color, band =>
        {
            band.loops = true;
            // Particles must stay in the world where they were emitted; if they moved along with
            // the effect, there would be no band behind it.
            band.simulatesInWorld = true;
            // Emission follows the distance travelled and not time, so a fast rocket leaves no
            // gaps. A size of 100 gives 0.05 per unit, one picture every 20 units, so neighbours
            // overlap by four fifths.
            band.distanceRate = 5 / size;
            band.shape = EmitterShape.Circle;
            band.shapeScale = new Vector3(size / 8, size / 8, 0);
            band.life = seconds;
            band.size = size;
            band.angle = (0, 360);
            band.Glow = glow;
            band.sizeOverLife = AnimationCurve.Smooth((0, 0.8f), (0.2f, 1), (1, 0.35f));
            band.colorOverLife = new Gradient((0.2f, Color.White), (1, Color.White.WithAlpha(0)));
        });
}
