using System.Numerics;
using Engine;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The gleam that gives away a crate with a mask in it, the more the nearer the crate is to breaking.</summary>
static class FilledCrateEffects
{
    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.fxs[FxType.PaperBoxIdleFirst] = Gleam(sparksPerSecond: 4);
        library.fxs[FxType.PaperBoxIdleSecond] = Gleam(sparksPerSecond: 1.5f);
        library.fxs[FxType.PaperBoxTap] = new Effect("FilledCrateTap").Sparks(Palette.Gold, count: 3, reach: 70);
        library.fxs[FxType.PaperBoxExplosion2] = new Effect("FilledCrateHit").Sparks(Palette.Gold, count: 5, reach: 95);
        library.fxs[FxType.PaperBoxExplosion1] = new Effect("FilledCrateBreak")
            .Flash(Palette.Gold, size: 320)
            .Sparks(Palette.Gold.Lighter(), count: 8, reach: 140);
    }

    static SceneObject Gleam(float sparksPerSecond) => new Effect("FilledCrateGleam").Layer("spark", Palette.Gold.Lighter(), sparks =>
    {
        sparks.loops = true;
        sparks.duration = 2;
        sparks.rate = sparksPerSecond;
        sparks.shape = EmitterShape.Box;
        sparks.shapeScale = new Vector3(90, 90, 0);
        sparks.life = (0.6f, 0.9f);
        sparks.size = (34, 58);
        sparks.sizeOverLife = EffectLayers.Twinkle;
        sparks.Glow = 0.4f;
    });
}
