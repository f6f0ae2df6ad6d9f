using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Line rockets and bombs as they lie on the board: in the colour by which they match, before a turning halo.</summary>
static class BlastLooks
{
    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.HorizontalCracker, () => Look("lineRocket", "rocketHorizontal", Plays("rowIdle", "rowAppear")));
        Looks.Register(ObjectType.VerticalCracker, () => Look("lineRocket", "rocketVertical", Plays("columnIdle", "columnAppear")));

        // Between its two blasts a bomb has one health left.
        Looks.Register(ObjectType.Bomb, () => Look("bomb", "bomb", Plays("burn", "pop"), Plays("idle", "pop")));
        Looks.Register(ObjectType.DoubleBomb, () => Look("bomb", "bomb", Plays("largeBurn", "pop"), Plays("largeIdle", "pop")));
    }

    /// <summary>A booster's picture in a colour; blue stands in for none.</summary>
    internal static Sprite PictureOf(string booster, ObjectColor color) => Sprite.Named("Boosters/" + booster + color switch
    {
        ObjectColor.None => "Blue",
        ObjectColor.DarkBlue => "Navy",
        _ => color.ToString(),
    });

    static Dictionary<AnimationType, string> Plays(string idle, string appear) =>
        new() { [AnimationType.Idle] = idle, [AnimationType.Appear] = appear };

    /// <summary>The sprites serve as icons, as in the goal panel.</summary>
    static VisualSettings Look(string skeleton, string picture, params List<Dictionary<AnimationType, string>> animationsByHealth) => new()
    {
        visualType = VisualType.Animation,
        skeletonDataAssets = [Resources.Load<SkeletonData>($"Skeletons/{skeleton}")!],
        animations = animationsByHealth,
        sprites = Enum.GetValues<ObjectColor>().ToDictionary(color => color, color => new List<Sprite> { PictureOf(picture, color) }),
        specialSortingOrder = 1,
        tapTweener = CurvePlacement.ObjectTap,
        targetCollectible = TarvoDefaultTargetCollector.Small(),
    };
}
