using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The layers that join over cells: grass, carpet and oil on the floor, and webs on the pieces.</summary>
static class SurfaceLooks
{
    // Floor tiles have the order 0 on this sorting layer.
    const int CarpetOrder = -2;
    const int GrassOrder = 1;
    const int ThickGrassOrder = 2;
    const int OilOrder = 3;

    static readonly Color youngGrass = new(0.72f, 0.86f, 0.4f);
    static readonly Color thickGrass = new(0.3f, 0.66f, 0.4f);

    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ProtectionType.Grass, Grass);
        Looks.Register(ProtectionType.Carpet, () => Growing("carpet", "carpetPatch", CarpetOrder));
        Looks.Register(ProtectionType.Oil, Oil);
        Looks.Register(ProtectionType.Web, Web);
    }

    static TilemapDescription Sheet(string name, int order) => Looks.Surface($"Surfaces/{name}", SortingLayerNames.Protections, order);

    static VisualSettings Floor(TilemapDescription surface, string icon) => new()
    {
        visualType = VisualType.Tile,
        tilemapDescription = surface,
        targetIcon = Sprite.Named($"Obstacles/{icon}Icon"),
    };

    /// <summary>A new cell is shown by a skeleton over the surface, and then joins it.</summary>
    static VisualSettings Growing(string name, string skeleton, int order)
    {
        var surface = Sheet(name, order);
        surface.tileSkeletonData = Resources.Load<SkeletonData>($"Skeletons/{skeleton}");
        surface.tileCreationAnimation = "lay";

        var look = Floor(surface, name);
        look.specialSortingOrder = order + 1;
        return look;
    }

    /// <summary>Grass of two hits is a dark meadow with daisies over the light lawn.</summary>
    static VisualSettings Grass()
    {
        var lawn = Sheet("grass1", GrassOrder);
        lawn.thickSurface = Sheet("grass2", ThickGrassOrder);

        var look = Floor(lawn, "grass");
        look.damageVfx =
        [
            new Effect("GrassCut").Scatter(youngGrass, count: 9, "blade"),
            new Effect("MeadowCut").Scatter(thickGrass, count: 6, "blade").Drift(Color.White, count: 3, "petal"),
        ];
        return look;
    }

    static VisualSettings Oil()
    {
        var look = Growing("oil", "oilDrop", OilOrder);
        look.damageVfx = [OilSplash()];
        return look;
    }

    /// <summary>The cell leaves the surface at once, so a puddle of its size stays behind and shrinks.</summary>
    static Effect OilSplash() => new Effect("OilSplash")
        .Scatter(Color.White, count: 5, "oilDrop").With(drops => drops.size = (48, 70))
        .Burst("Surfaces/oilDrop", size: 144).UnderObjects().With(puddle =>
        {
            puddle.life = 0.36f;
            puddle.sizeOverLife = AnimationCurve.Smooth((0, 1), (0.35f, 0.95f), (1, 0.1f));
            puddle.colorOverLife = EffectLayers.FadeOut;
        });

    /// <summary>Its spokes end on the corners and edges of the cell, where they meet those of the next web.</summary>
    static VisualSettings Web() => new()
    {
        visualType = VisualType.Animation,
        skeletonDataAssets = [Resources.Load<SkeletonData>("Skeletons/web")!],
        animations = [new() { [AnimationType.Appear] = "spin", [AnimationType.Idle] = "idle" }],
        sprites = Looks.ByHealth("Obstacles/web"),
        damageVfx = [new Effect("WebTear").Drift(Color.White, count: 7, "thread").Burst("Obstacles/web", size: 136)],
        tapTweener = CurvePlacement.ObjectTap,
        targetIcon = Sprite.Named("Obstacles/webIcon"),
        spawnerIcons = new() { [ObjectColor.None] = Sprite.Named("Obstacles/webSign") },
    };
}
