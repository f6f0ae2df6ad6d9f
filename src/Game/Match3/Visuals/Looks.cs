using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Helpers for the builders of <see cref="VisualSettings"/>.</summary>
static class Looks
{
    // Each folder of pictures is one texture. With a sorting order for each, and the one below it for the shadows, all objects of
    // a folder are drawn at once; on one order, pieces and boosters would take a draw call wherever they alternate.
    internal const int PiecesOrder = 0;
    internal const int BoostersOrder = 2;
    internal const int ObstaclesOrder = 4;

    /// <summary>The seven colours of pieces.</summary>
    internal static IEnumerable<ObjectColor> Colors => Enum.GetValues<ObjectColor>().Where(color => color != ObjectColor.None);

    /// <summary>Gives a kind of object, protection, wall or teleport its look, which is built when it is first needed.</summary>
    internal static void Register<TKind>(TKind kind, Func<VisualSettings> build) where TKind : struct, Enum =>
        Resources.Register(VisualSettings.PathOf(kind), build);

    /// <summary>Sprites for every colour alike, the first for health 1.</summary>
    internal static Dictionary<ObjectColor, List<Sprite>> ByHealth(params string[] pictures) =>
        new() { [ObjectColor.None] = [.. pictures.Select(Sprite.Named)] };

    /// <summary>One sprite for each of the seven colours.</summary>
    internal static Dictionary<ObjectColor, List<Sprite>> ByColor(Func<ObjectColor, string> pictureOf) =>
        Colors.ToDictionary(color => color, color => new List<Sprite> { Sprite.Named(pictureOf(color)) });

    /// <summary>A surface that joins over cells, from a drawing that is packed as a sheet with all its parts.</summary>
    internal static TilemapDescription Surface(string sheet, string sortingLayer, int sortingOrder = 0) => new()
    {
        sprites = [.. Resources.LoadAll<Sprite>(sheet)],
        hasOuter = true,
        hasInner = true,
        hasCorners = true,
        useDiagonalBridge = true,
        sortingLayerName = sortingLayer,
        sortingOrder = sortingOrder,
    };

    [ResourceBuilder(TilemapDescription.BoardPath)]
    internal static TilemapDescription BoardSurface() => Surface("Board/surface", TarvoSortingLayerNames.Plane);
}
