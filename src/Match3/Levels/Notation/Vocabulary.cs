/*
 * Maps the words of the notation to the game's enum values, one table per group of words. A table
 * is passed to WordReader, which looks up the next whole word and consumes it only on a match; its
 * Take also lists the table's keys in the error message. Keys are case-sensitive and must each be
 * a single word to WordReader, so they may contain no space, comma or colon, and hyphens join
 * their parts.
 */
namespace Modules.Match3.Notation;

/// <summary>The words of the level notation for colours, kinds and sides.</summary>
static class Vocabulary
{
    /// <summary>
    /// ObjectColor.None has no word; ObjectReader uses it when the colour is left out. Colours are
    /// tried before kinds and layers, so a word added here must not also name one of those.
    /// </summary>
    internal static readonly IReadOnlyDictionary<string, ObjectColor> Colors = new Dictionary<string, ObjectColor>
    {
        ["yellow"] = ObjectColor.Yellow,
        ["green"] = ObjectColor.Green,
        ["red"] = ObjectColor.Red,
        ["blue"] = ObjectColor.Blue,
        ["violet"] = ObjectColor.Violet,
        ["orange"] = ObjectColor.Orange,
        ["dark-blue"] = ObjectColor.DarkBlue,
    };

    /// <summary>
    /// A kind added here also needs a blueprint, because ObjectReader looks one up when no health
    /// is written. "piece" is optional after a colour, but alone it gives a plain piece without
    /// one. "nothing" yields an object of type Void, not null.
    /// </summary>
    internal static readonly IReadOnlyDictionary<string, ObjectType> Objects = new Dictionary<string, ObjectType>
    {
        ["piece"] = ObjectType.Object,
        ["any"] = ObjectType.RandomColored,
        ["nothing"] = ObjectType.Void,
        ["row-rocket"] = ObjectType.HorizontalCracker,
        ["column-rocket"] = ObjectType.VerticalCracker,
        ["homing-rocket"] = ObjectType.RocketBooster,
        ["bomb"] = ObjectType.Bomb,
        ["double-bomb"] = ObjectType.DoubleBomb,
        ["colour-ball"] = ObjectType.ColorBall,
        ["lamp"] = ObjectType.Lamp,
        ["artifact"] = ObjectType.Artifact,
        ["big-artifact"] = ObjectType.BigArtifact,
        ["pillow"] = ObjectType.Pillow,
        ["shaving"] = ObjectType.Shaving,
        ["gnome"] = ObjectType.Gnome,
        ["gift"] = ObjectType.Gift,
        ["mask"] = ObjectType.HiddenMask,
        ["cookie"] = ObjectType.Cookie,
        ["hamster"] = ObjectType.Hamster,
        ["polaroid"] = ObjectType.Polaroid,
        ["photo"] = ObjectType.PolaroidPhoto,
        ["mirror"] = ObjectType.Mirror,
        ["candle"] = ObjectType.Candle,
        ["diamond"] = ObjectType.Diamond,
        ["toy-rocket"] = ObjectType.ToyRocket,
        ["drawings-box"] = ObjectType.DrawingsBox,
        ["paints-box"] = ObjectType.PaintsBox,
        ["mail-box"] = ObjectType.MailBox,
        ["mail"] = ObjectType.Mail,
    };

    /// <summary>
    /// A layer without a number has health 1, whatever its type: "red web" is a red web of health
    /// 1, "web:2" a colourless one of health 2.
    /// </summary>
    internal static readonly IReadOnlyDictionary<string, ProtectionType> Layers = new Dictionary<string, ProtectionType>
    {
        ["chains"] = ProtectionType.Chains,
        ["crate"] = ProtectionType.Crate,
        ["ice"] = ProtectionType.Ice,
        ["web"] = ProtectionType.Web,
        ["safe"] = ProtectionType.Safe,
        ["cell-crate"] = ProtectionType.TarvoCrate,
        ["tile"] = ProtectionType.Tile,
        ["carpet"] = ProtectionType.Carpet,
        ["grass"] = ProtectionType.Grass,
        ["oil"] = ProtectionType.Oil,
    };

    internal static readonly IReadOnlyDictionary<string, Direction> Sides = new Dictionary<string, Direction>
    {
        ["left"] = Direction.Left,
        ["up"] = Direction.Up,
        ["right"] = Direction.Right,
        ["down"] = Direction.Down,
    };

    /// <summary>
    /// The ending belongs to the word, so "stone" alone does not match.
    /// </summary>
    internal static readonly IReadOnlyDictionary<string, WallType> Walls = new Dictionary<string, WallType>
    {
        ["bamboo-wall"] = WallType.Bamboo,
        ["stone-wall"] = WallType.Stone,
        ["iron-wall"] = WallType.Iron,
    };

    internal static readonly IReadOnlyDictionary<string, TeleportType> Teleports = new Dictionary<string, TeleportType>
    {
        ["teleport-in"] = TeleportType.In,
        ["teleport-out"] = TeleportType.Out,
    };

    internal static readonly IReadOnlyDictionary<string, EligibleForBoosters> BoosterPlaces = new Dictionary<string, EligibleForBoosters>
    {
        ["boosters-welcome"] = EligibleForBoosters.Recommended,
        ["boosters-unwelcome"] = EligibleForBoosters.NotRecommended,
    };

    /// <summary>
    /// These plurals are separate words from the kinds "row-rocket" and "column-rocket".
    /// </summary>
    internal static readonly IReadOnlyDictionary<string, InitialRocketBoosterMode> RocketModes = new Dictionary<string, InitialRocketBoosterMode>
    {
        ["rows"] = InitialRocketBoosterMode.OnlyHorizontal,
        ["columns"] = InitialRocketBoosterMode.OnlyVertical,
    };
}
