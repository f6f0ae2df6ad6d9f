using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3;
using static Modules.Match3.HardWayElement;

namespace Quenlith.Match3;

/// <summary>The template of one cell of the ribbon along which a cookie walks. Its pictures are named by the sides that they touch.</summary>
static class CookieWayTemplate
{
    /// <summary>Above the surfaces of the floor.</summary>
    const int SortingOrder = 20;

    static readonly Direction[] sides = [Direction.Left, Direction.Up, Direction.Right, Direction.Down];

    [ResourceRegistration]
    internal static void Register() => Resources.Register(Settings.TemplatePath(TemplateKind.Way), Build);

    static SceneObject Build()
    {
        var root = new SceneObject("Way");
        var element = root.Add<HardWayElement>();
        element.sprite = root.Add<SpriteRenderer>();
        element.sprite.SortingLayerName = SortingLayerNames.Protections;
        element.sprite.SortingOrder = SortingOrder;
        element.waySprites[WayElementType.Line] = Picture("line");
        element.waySprites[WayElementType.Cross] = Picture("cross");
        element.waySprites[WayElementType.HalfCross] = Picture("halfCross");
        element.terminationSpriteSettings = [.. sides.Select(side => Joining($"end{side}", side, Direction.None))];
        element.cornerSpriteSettings =
        [
            Corner(Direction.Up, Direction.Left), Corner(Direction.Up, Direction.Right),
            Corner(Direction.Down, Direction.Left), Corner(Direction.Down, Direction.Right),
            .. sides.Select(side => Joining($"end{side}", side, side)),
        ];
        return root;
    }

    static WaySpriteSettings Corner(Direction vertical, Direction horizontal) => Joining($"corner{vertical}{horizontal}", vertical, horizontal);

    /// <summary>For a way that comes in by one of the sides and leaves by the other.</summary>
    static WaySpriteSettings Joining(string picture, Direction one, Direction other) => new()
    {
        sprite = Picture(picture),
        suitableCornerPairs =
        [
            new DirectionPair { firstDirection = Towards(one.Opposite()), secondDirection = Towards(other) },
            new DirectionPair { firstDirection = Towards(other.Opposite()), secondDirection = Towards(one) },
        ],
    };

    static Vector3 Towards(Direction side) => new(side.ToStep().x, side.ToStep().y, 0);

    static Sprite Picture(string name) => Sprite.Named($"Ways/{name}");
}
