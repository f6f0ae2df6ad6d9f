using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The layers that hits wear down: ice, chains, crates, hampers and floor tiles, with a picture for each health.</summary>
static class LayerLooks
{
    /// <summary>Crates hide the other layers of their object, and a hamper hides its whole cell.</summary>
    const int CrateOrder = 1;
    const int HamperOrder = 2;

    /// <summary>The backs of ice stand among the objects: below all pieces and their shadows, they take one draw call.</summary>
    const int IceOrder = Looks.PiecesOrder - 2;

    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ProtectionType.Ice, Ice);
        Looks.Register(ProtectionType.Chains, () => Layer("chains", maxHealth: 2, BreakEffects.Chain));
        Looks.Register(ProtectionType.Crate, Crate);
        Looks.Register(ProtectionType.TarvoCrate, Hamper);
        Looks.Register(ProtectionType.Tile, () => Layer("tile", maxHealth: 2, BreakEffects.Tile));
    }

    /// <summary>The pictures are numbered by health; the effect is told whether the hit is the last one.</summary>
    static VisualSettings Layer(string picture, int maxHealth, Func<bool, SceneObject> effect)
    {
        var healths = Enumerable.Range(1, maxHealth).ToList();
        return new VisualSettings
        {
            sprites = Looks.ByHealth([.. healths.Select(health => $"Obstacles/{picture}{health}")]),
            damageVfx = [.. healths.Select(health => effect(health == 1))],
            tapTweener = CurvePlacement.ObjectTap,
            targetIcon = Sprite.Named($"Obstacles/{picture}1"),
            targetCollectible = TarvoDefaultTargetCollector.Small(),
        };
    }

    /// <summary>The piece is frozen between a milky back and a clear front.</summary>
    static VisualSettings Ice()
    {
        var look = Layer("ice", maxHealth: 3, BreakEffects.Ice);
        look.backSprites = Looks.ByHealth("Obstacles/iceBack");
        look.targetIcon = Sprite.Named("Obstacles/iceIcon");
        look.specialSortingOrder = IceOrder;
        return look;
    }

    /// <summary>The wood is the back sprite, so that the ribbon of a coloured crate can lie on it at every health.</summary>
    static VisualSettings Crate()
    {
        var look = Layer("crate", maxHealth: 3, BreakEffects.Crate);
        look.backSprites = look.sprites;
        look.sprites = Looks.Colors.ToDictionary(color => color, Ribbons);
        look.colorDamageVfx = [ColoredFxType.ColoredCrateDestroy];
        look.customObjectTemplate = OpaqueCover.AddTo(ObstacleTemplates.Layer<ColoredProtection>());
        look.specialSortingLayerName = SortingLayerNames.ObjectProtections;
        look.specialSortingOrder = CrateOrder;
        return look;
    }

    /// <summary>A crate is tied crosswise, and by a single band before its last hit.</summary>
    static List<Sprite> Ribbons(ObjectColor color) => [Sprite.Named($"Obstacles/lastRibbon{color}"), Sprite.Named($"Obstacles/ribbon{color}")];

    static VisualSettings Hamper()
    {
        var look = Layer("hamper", maxHealth: 3, BreakEffects.Hamper);
        look.customObjectTemplate = OpaqueCover.AddTo(ObstacleTemplates.Layer<Protection>());
        look.specialSortingLayerName = SortingLayerNames.ObjectProtections;
        look.specialSortingOrder = HamperOrder;
        return look;
    }
}
