using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The effects that light up cells: a chosen one, those that a blast reaches, and the way that gravity takes.</summary>
static class CellEffects
{
    /// <summary>The glow's picture reaches beyond the cell.</summary>
    const float GlowSize = 160;

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.fxs[FxType.ObjectHighlight] = SelectionMark();
        library.fxs[FxType.BoosterArea] = Glow("BoosterArea", Palette.Gold.WithAlpha(0.8f), seconds: 0.4f);
        library.fxs[FxType.Gravitation] = GravityWave();
    }

    /// <summary>A frame that is there at once and throbs. Its one particle is renewed as it dies, at the size with which it began.</summary>
    static Effect SelectionMark() => new Effect("ObjectHighlight", TarvoSortingLayerNames.FxObjectsUnder).Layer("cellMark", Palette.Gold, mark =>
    {
        const float Period = 0.9f;
        mark.loops = true;
        mark.duration = Period;
        mark.bursts = [new Burst(0, 1)];
        mark.life = Period + 0.02f;
        mark.size = GlowSize;
        mark.sizeOverLife = AnimationCurve.Smooth((0, 1.04f), (0.5f, 0.96f), (1, 1.04f));
    });

    static Effect Glow(string name, Color color, float seconds) =>
        new Effect(name, TarvoSortingLayerNames.FxObjectsUnder).Layer("cellGlow", color, glow =>
        {
            glow.bursts = [new Burst(0, 1)];
            glow.life = seconds;
            glow.size = GlowSize;
            glow.Glow = 0.6f;
            glow.colorOverLife = EffectLayers.FadeInAndOut;
        });

    /// <summary>A light that runs under the pieces from cell to cell, and leaves an arrow on each for a moment.</summary>
    static Effect GravityWave() => new Effect("Gravitation", TarvoSortingLayerNames.FxObjectsUnder)
        .Layer("dot", Palette.Rose.WithAlpha(0.16f), light =>
        {
            light.loops = true;
            light.simulatesInWorld = true;
            light.distanceRate = 1 / 32f;
            light.life = 0.4f;
            light.size = 240;
            light.Glow = 0.7f;
            light.sizeOverLife = AnimationCurve.Smooth((0, 1), (1, 0.6f));
            light.colorOverLife = new Gradient((0, Color.White), (1, Color.White.WithAlpha(0)));
        })
        .Layer("dot", Color.White, arrows =>
        {
            arrows.sprites = [Sprite.Named("Obstacles/flowLeft")];
            arrows.SortingLayerName = TarvoSortingLayerNames.FxObjectProtectionsUpper;
            arrows.loops = true;
            arrows.simulatesInWorld = true;
            arrows.distanceRate = 1 / Cell.Size;
            arrows.life = 0.9f;
            arrows.size = 72;

            // The wave's x axis points along its way, and the picture's arrow to the left.
            arrows.angle = 180;
            arrows.direction = 0;
            arrows.spread = 0;
            arrows.speed = 40;
            arrows.colorOverLife = EffectLayers.FadeInAndOut;
        });
}
