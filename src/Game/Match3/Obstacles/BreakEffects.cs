using System.Numerics;
using Engine;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>What flies off layers and walls when they are hit. The last hit on a layer throws more, and larger, bits.</summary>
static class BreakEffects
{
    static readonly Color ice = new(0.7f, 0.92f, 1);
    static readonly Color steel = new(0.8f, 0.78f, 0.9f);
    static readonly Color wood = new(0.92f, 0.67f, 0.38f);
    static readonly Color cane = new(0.95f, 0.85f, 0.62f);
    static readonly Color strap = new(0.2f, 0.62f, 0.58f);
    static readonly Color glaze = new(0.25f, 0.68f, 0.68f);
    static readonly Color bamboo = new(0.7f, 0.82f, 0.32f);
    static readonly Color stone = new(0.84f, 0.79f, 0.77f);
    static readonly Color iron = new(0.45f, 0.53f, 0.72f);
    static readonly Color dust = Palette.Cream.WithAlpha(0.6f);

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        var ribbons = Looks.Colors.ToDictionary(color => color, SceneObject (color) =>
            new Effect("Ribbon").Debris(Palette.Of(color), count: 6, "confetti"));
        ribbons[ObjectColor.None] = new Effect("Nails").Debris(steel, count: 3, "bead").With(nails => nails.size = (14, 20));
        library.coloredFxs[ColoredFxType.ColoredCrateDestroy] = ribbons;
    }

    internal static SceneObject Ice(bool isLastHit) => new Effect("IceBreak")
        .Flash(ice.WithAlpha(0.8f), size: isLastHit ? 260 : 190)
        .Bits(ice, isLastHit, "shard")
        .Sparks(Color.White, count: 4, reach: 80);

    internal static SceneObject Chain(bool isLastHit) => new Effect("ChainBreak")
        .Bits(steel, isLastHit, "chainLink")
        .Sparks(Palette.Gold.Lighter(), count: 4, reach: 75, seconds: 0.3f);

    internal static SceneObject Crate(bool isLastHit) => Crumbling("CrateBreak", wood, isLastHit, "splinter");

    /// <summary>Each hit takes a strap, and the last one the cloth.</summary>
    internal static SceneObject Hamper(bool isLastHit) =>
        Crumbling("HamperBreak", cane, isLastHit, "splinter").Scatter(isLastHit ? Palette.Rose : strap, count: 4, "confetti");

    internal static SceneObject Tile(bool isLastHit) => Crumbling("TileBreak", isLastHit ? glaze.Lighter() : glaze, isLastHit, "shard");

    internal static SceneObject BambooWall() => Crumbling("BambooBreak", bamboo, isLastHit: true, "splinter");

    internal static SceneObject StoneWall() => Crumbling("StoneBreak", stone, isLastHit: true, "shard");

    internal static SceneObject IronWall() => Crumbling("IronBreak", iron, isLastHit: true, "shard").Sparks(Palette.Gold, count: 6, reach: 100);

    static Effect Crumbling(string name, Color color, bool isLastHit, string picture) =>
        new Effect(name).Puff(dust, count: isLastHit ? 6 : 3, size: isLastHit ? 120 : 90).Bits(color, isLastHit, picture);

    /// <summary>Debris that starts all over the cell, where the broken thing was.</summary>
    static Effect Bits(this Effect effect, Color color, bool isLastHit, string picture) =>
        effect.Debris(color, count: isLastHit ? 7 : 4, picture).With(bits =>
        {
            bits.shape = EmitterShape.Box;
            bits.shapeScale = new Vector3(70, 70, 0);
            bits.life = (0.5f, 0.7f);
            bits.size = isLastHit ? (48, 78) : (36, 56);
        });
}
