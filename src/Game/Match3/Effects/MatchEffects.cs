/*
 * Builds the effect templates for swaps and matches and stores them in the visuals library by
 * type, the piece bursts also by colour. In the chains, UnderObjects, Delayed and With change only
 * the layer added just before them, so moving such a call makes it adjust another layer.
 */
using System.Numerics;
using Engine;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The effects of swapping and matching.</summary>
static class MatchEffects
{
    /// <summary>A matched piece swells for this long before it bursts.</summary>
    const float SwellSeconds = 0.06f;

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.coloredFxs[ColoredFxType.PieceBurst] = Looks.Colors.ToDictionary(color => color, PieceBurst);
        library.fxs[FxType.ElementHide] = new Effect("ElementHide").Sparks(Palette.Cream, count: 2, reach: 85);
        library.fxs[FxType.BoosterCreationHide] = new Effect("BoosterCreationHide")
            .Flash(Palette.Gold.WithAlpha(0.35f), size: 300).UnderObjects()
            .Sparks(Palette.Gold.Lighter(), count: 4, reach: 120);
        library.fxs[FxType.SwapSparkle] = SwapSparkle();
        library.fxs[FxType.SwapShine] = new Effect("SwapShine", TarvoSortingLayerNames.FxObjectsUpper)
            .Flash(Palette.Cream.WithAlpha(0.7f), size: 280, seconds: 0.22f);
        library.fxs[FxType.SwapFail] = new Effect("SwapFail", TarvoSortingLayerNames.FxObjectsUnder)
            .Puff(Palette.Cream.WithAlpha(0.35f), count: 5, size: 80);
    }

    static SceneObject PieceBurst(ObjectColor piece)
    {
        var color = Palette.Of(piece);
        // The flash and ring start at once, the debris at 0 + 0.06 s, within its lengthened
        // emission time of 0.05 + 0.06 = 0.11 s. The flash must stay first: its 0.3 s of life keep
        // the effect from being removed before the debris appears.
        return new Effect("PieceBurst")
            .Flash(color, size: 290, seconds: 0.3f).UnderObjects()
            .Ring(color.Lighter(), size: 200).UnderObjects()
            .Debris(color, count: 6, "shard", "bead", "shard").Delayed(SwellSeconds);
    }

    /// <summary>Points to the right, from the cell that the piece leaves to the one where the effect stands.</summary>
    static Effect SwapSparkle() => new Effect("SwapSparkle").Sparks(Palette.Cream, count: 3, reach: 90, seconds: 0.35f).With(sparks =>
    {
        sparks.shape = EmitterShape.Box;
        sparks.shapeScale = new Vector3(60, 110, 0);
        // Sends the sparks left, back towards the cell that the piece leaves.
        sparks.direction = 180;
        sparks.spread = 20;
        sparks.size = (26, 48);
    });
}
