/*
 * Registers the looks of four boosters as builders that run only when a look is needed. Rockets
 * take a picture per colour, bombs one picture for all colours, and both go through Booster for
 * their common settings.
 */
using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The boosters as they lie on the board.</summary>
static class BoosterLooks
{
    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.HorizontalCracker, () => Colored("Boosters/rocketHorizontal"));
        Looks.Register(ObjectType.VerticalCracker, () => Colored("Boosters/rocketVertical"));
        Looks.Register(ObjectType.Bomb, () => Plain("Boosters/bomb"));
        Looks.Register(ObjectType.DoubleBomb, () => Plain("Boosters/doubleBomb"));
    }

    /// <summary>
    /// The single picture is stored under ObjectColor.None, as the first health level.
    /// </summary>
    static VisualSettings Plain(string picture) => Booster(picture, Looks.ByHealth(picture));

    /// <summary>
    /// The colour's name completes the path, except that DarkBlue reads "Navy":
    /// "Boosters/rocketHorizontalNavy".
    /// </summary>
    static VisualSettings Colored(string picture) =>
        Booster(picture, Looks.ByColor(color => picture + (color == ObjectColor.DarkBlue ? "Navy" : color.ToString())));

    /// <summary>
    /// The shadow name has no colour in it, so rockets of different colours share one shadow.
    /// </summary>
    static VisualSettings Booster(string picture, Dictionary<ObjectColor, List<Sprite>> sprites) => new()
    {
        sprites = sprites,
        shadowSprites = Looks.ByHealth(picture + "Shadow"),
        specialSortingOrder = Looks.BoostersOrder,
        tapTweener = CurvePlacement.ObjectTap,
        targetCollectible = TarvoDefaultTargetCollector.Small(),
    };
}
