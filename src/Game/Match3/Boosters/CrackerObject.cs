using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>One half of a line rocket, in the rocket's colour.</summary>
public sealed class CrackerObject : BaseRocketObject
{
    [Shared] public List<ColorRocketPartSpritesPair> rocketPartsSpritesList = [];

    [ResourceRegistration]
    internal static void Register()
    {
        Resources.Register(PathOf(ObjectType.HorizontalCracker), BuildTemplate);
        Resources.Register(PathOf(ObjectType.VerticalCracker), BuildTemplate);
    }

    protected override Sprite? GetRocketPartSprite(Direction direction, ObjectColor objectColor)
    {
        var color = objectColor == ObjectColor.None ? ObjectColor.Blue : objectColor;
        var sprites = rocketPartsSpritesList.Find(pair => pair.color == color)?.sprites;
        return direction is Direction.Left or Direction.Down ? sprites?.backSprite : sprites?.frontSprite;
    }

    static SceneObject BuildTemplate()
    {
        var half = new SceneObject("RocketHalf").Add<CrackerObject>();
        foreach (var color in Looks.Colors)
        {
            // The rocket flies off as two of itself.
            var rocket = BlastLooks.PictureOf("rocketVertical", color);
            half.rocketPartsSpritesList.Add(new ColorRocketPartSpritesPair { color = color, sprites = new(rocket, rocket) });
        }
        return half.Owner;
    }

    /// <summary>The halves of the rocket of one colour.</summary>
    public sealed class ColorRocketPartSpritesPair
    {
        public ObjectColor color;
        public RocketPartSprites sprites;
    }
}
