using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>What stands on the edges of cells: the three walls, the two ends of a teleport, and the exit of artifacts.</summary>
static class BorderLooks
{
    /// <summary>Over the layers of the cells on both sides.</summary>
    const int BorderOrder = 10;

    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(WallType.Bamboo, () => Wall("wallBamboo", BreakEffects.BambooWall()));
        Looks.Register(WallType.Stone, () => Wall("wallStone", BreakEffects.StoneWall()));
        Looks.Register(WallType.Iron, () => Wall("wallIron", BreakEffects.IronWall()));
        Looks.Register(TeleportType.In, () => Border("portalIn"));
        Looks.Register(TeleportType.Out, () => Border("portalOut"));
        Resources.Register(VisualSettings.ArtifactExitPath, () => Border("artifactExit"));
    }

    static VisualSettings Border(string picture) => new()
    {
        sprites = Looks.ByHealth($"Obstacles/{picture}"),
        specialSortingLayerName = SortingLayerNames.ObjectProtections,
        specialSortingOrder = BorderOrder,
    };

    static VisualSettings Wall(string picture, SceneObject breaking)
    {
        var look = Border(picture);
        look.damageVfx = [breaking];
        return look;
    }
}
