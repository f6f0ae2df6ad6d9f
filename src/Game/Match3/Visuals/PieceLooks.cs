/*
 * Registers one look for both plain and randomly coloured pieces. The look finds its sprites by
 * colour through PictureOf, which also supplies the shadow names.
 */
using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The plain pieces: each colour has a shape of its own, and bursts into shards of that colour.</summary>
static class PieceLooks
{
    [ResourceRegistration]
    internal static void Register()
    {
        Looks.Register(ObjectType.Object, Piece);
        Looks.Register(ObjectType.RandomColored, Piece);
    }

    /// <summary>
    /// Shadows go by colour here, unlike those of the boosters, because the outline changes with
    /// the colour: "Pieces/star" needs "Pieces/starShadow".
    /// </summary>
    static VisualSettings Piece() => new()
    {
        sprites = Looks.ByColor(PictureOf),
        shadowSprites = Looks.ByColor(color => PictureOf(color) + "Shadow"),
        specialSortingOrder = Looks.PiecesOrder,
        colorDamageVfx = [ColoredFxType.PieceBurst],
        tapTweener = CurvePlacement.ObjectTap,
        targetCollectible = TarvoDefaultTargetCollector.Small(),
    };

    /// <summary>
    /// The switch binds before the plus, so the folder precedes whichever name is chosen. DarkBlue
    /// has no arm of its own and becomes "moon", as would a newly added colour.
    /// </summary>
    static string PictureOf(ObjectColor color) => "Pieces/" + color switch
    {
        ObjectColor.Yellow => "star",
        ObjectColor.Green => "clover",
        ObjectColor.Red => "heart",
        ObjectColor.Blue => "drop",
        ObjectColor.Violet => "flower",
        ObjectColor.Orange => "button",
        _ => "moon",
    };
}
