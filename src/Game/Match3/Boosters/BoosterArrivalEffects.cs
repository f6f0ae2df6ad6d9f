/*
 * Registers the effects for a booster's arrival, for the delay before a random booster appears and
 * for the merging of two. Charging effects take their length from the constants that time the game
 * action, so light and action end together when those constants change. Arrivals differ only in
 * their name, and delayed layers are made by moving an ordinary layer's burst to a later time.
 */
using Engine;
using Engine.Animation;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The effects with which boosters come to the board, and with which two of them gather their strength.</summary>
static class BoosterArrivalEffects
{
    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.fxs[FxType.BoosterMergeCreation] = Arrival("BoosterMergeCreation");
        library.fxs[FxType.SpawnEnd] = Arrival("SpawnEnd");
        // The rays and sparks wait for the creation delay, so they pop just as the gathering light
        // ends.
        library.fxs[FxType.SpawnStart] = new Effect("SpawnStart")
            .Charge(Palette.Gold, size: 380, BoostersManager.RandomBoosterCreationDelay)
            .Burst(Palette.Gold.Lighter(), size: 300, seconds: 0.18f)
            .With(rays => PopAt(rays, BoostersManager.RandomBoosterCreationDelay, count: 1))
            .Sparks(Palette.Gold.Lighter(), count: 8, reach: 140)
            .With(sparks => PopAt(sparks, BoostersManager.RandomBoosterCreationDelay, count: 8));
        // Uses the same length as the merge curve in BoosterMotions.
        library.fxs[FxType.SynthesisBoostersShine] = new Effect("SynthesisBoostersShine", TarvoSortingLayerNames.FxObjectsUnder)
            .Charge(Palette.Gold, size: 760, BoosterMotions.MergeSeconds)
            .WithSound("BoostersCharge");
        library.fxs[FxType.TrailSpawnEnd] = new Effect("TrailSpawnEnd", TarvoSortingLayerNames.BoardMaskUpper)
            .Streak("dot", Palette.Gold.WithAlpha(0.8f), size: 100, seconds: 0.26f, glow: 0.1f)
            .Streak("spark", Color.White, size: 100, seconds: 0.06f, glow: 0.2f)
            .Wake(Palette.Cream, spacing: 50);
    }

    static Effect Arrival(string name) => new Effect(name, TarvoSortingLayerNames.FxObjectsUnder)
        .Flash(Palette.Gold.WithAlpha(0.7f), size: 340)
        .Burst(Palette.Cream, size: 340, seconds: 0.3f)
        .Ring(Palette.Gold.Lighter(), size: 280)
        .Sparks(Palette.Cream, count: 6, reach: 120);

    /// <summary>
    /// Replaces the layer's bursts, so the count has to be given again. The duration grows by the
    /// same delay, or the layer could end before its burst is due.
    /// </summary>
    static void PopAt(ParticleSystem layer, float seconds, int count)
    {
        layer.bursts = [new Burst(seconds, count)];
        layer.duration += seconds;
    }

    /// <summary>Light that swells while rings close in on it.</summary>
    static Effect Charge(this Effect effect, Color color, float size, float seconds) => effect
        .Flash(color.WithAlpha(0.6f), size, seconds)
        .With(light =>
        {
            // The first layer decides how long the effect lasts, also for layers that start late.
            light.duration += seconds;
            light.sizeOverLife = Curves.Swing((0, 0.3f), (1, 1));
            // Brightness peaks at 90% of the time and then drops to nothing, which for a merge of
            // 0.55 seconds is at about 0.5.
            light.colorOverLife = new Gradient((0, Color.White.WithAlpha(0.2f)), (0.9f, Color.White), (1, Color.White.WithAlpha(0)));
        })
        .Ring(color.Lighter(), size, 0.6f * seconds)
        .With(rings =>
        {
            rings.duration = seconds;
            // Each ring lives for 0.6 of the time and the last starts at 0.4, so it closes exactly
            // at the end. For 0.55 seconds they start at 0, 0.11 and 0.22 and live 0.33 each.
            rings.bursts = [new Burst(0, 1), new Burst(0.2f * seconds, 1), new Burst(0.4f * seconds, 1)];
            rings.sizeOverLife = AnimationCurve.Smooth((0, 1), (1, 0.15f));
        });
}
