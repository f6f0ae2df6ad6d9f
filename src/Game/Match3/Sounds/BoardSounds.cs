/*
 * Builds the library that gives each board event its sound clip. Build fills one SoundsLibrary
 * from the tables below it. Most tables hold pairs of an action and a clip name, which reach
 * Sounds directly or through a helper for a common pattern, and Sounds looks each name up with
 * Clip. Clip returns null for a name that has no clip, and its callers deal with that in different
 * ways. Boosters lists no types itself but walks the enum, so a new booster value gets an entry
 * from one of its patterns.
 */
using Engine;
using Engine.Sound;
using Modules.Match3;
using Modules.Match3.Sounds;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Quenlith.Match3;

/// <summary>Names the clip of everything that is heard on the board.</summary>
static class BoardSounds
{
    /// <summary>
    /// The clip names count from 1, so 8 asks for Match1 to Match8. A higher number lengthens the
    /// list only if clips with the added names exist.
    /// </summary>
    const int ComboSteps = 8;

    /// <summary>
    /// Match clips that aren't found are filtered out, which leaves a shorter list without gaps:
    /// with Match3 missing, Match4 moves from index 3 to index 2 and seven clips remain. The music,
    /// win and loss clips are assigned as they are found, null included.
    /// </summary>
    [ResourceBuilder(AssetName)]
    internal static SoundsLibrary Build() => new()
    {
        Name = AssetName,
        objectsMatchSounds = [.. Enumerable.Range(1, ComboSteps).Select(step => Clip($"Match{step}")).OfType<SoundClip>()],
        levelsMusic = Clip("Match3Theme"),
        match3Win = Clip("Win"),
        match3Lose = Clip("Loss"),
        sfxs = Effects(),
        objectsSoundsSettings = Objects(),
        protectionSoundsSettings = Protections(),
        boostersSoundsSettings = Boosters(),
        inLevelBoostersSoundsSettings = new()
        {
            [InLevelBoosterType.Trowel] = Activated("Trowel"),
            [InLevelBoosterType.Hammer] = Activated("Hammer"),
            [InLevelBoosterType.Rollers] = Activated("Rollers"),
        },
        wallsSoundsSettings = new()
        {
            [WallType.Bamboo] = Breakable("WoodHit", "WoodBreak"),
            [WallType.Stone] = Breakable("StoneHit", "StoneBreak"),
            [WallType.Iron] = Breakable("MetalHit", "MetalBreak"),
        },
    };

    /// <summary>
    /// An effect has one clip and no actions, so its entry wraps the clip without going through
    /// Sounds. The entry exists even when Clip returns null. Keys are set through the indexer, so a
    /// repeated key would silently replace the earlier entry.
    /// </summary>
    static Dictionary<SfxType, Match3SoundsSettings> Effects() => new()
    {
        [SfxType.Swipe] = new(Clip("Swap")),
        [SfxType.CantSwipe] = new(Clip("SwapRefused")),
        [SfxType.PreGameBoosterAppear] = new(Clip("BoosterMade")),
        [SfxType.FinishBoosterAppear] = new(Clip("MoveSpent")),
        [SfxType.TurnsEnd] = new(Clip("LastMove")),
        [SfxType.Reshuffle] = new(Clip("Reshuffle")),
        [SfxType.SmallTargetStart] = new(Clip("GoalLift")),
        [SfxType.SmallTargetFly] = new(Clip("GoalFlight")),
        [SfxType.SmallTargetReached] = new(Clip("GoalReached")),
        [SfxType.BigTargetStart] = new(Clip("TreasureLift")),
        [SfxType.BigTargetFly] = new(Clip("TreasureFlight")),
        [SfxType.BigTargetReached] = new(Clip("TreasureReached")),
        [SfxType.InGameBoosterSelect] = new(Clip("ToolPicked")),
        [SfxType.InGameBoosterDeselect] = new(Clip("ToolPutDown")),
        [SfxType.AllPolaroidsDestroy] = new(Clip("PaperRustle")),
        [SfxType.TeleportIn] = new(Clip("TeleportIn")),
        [SfxType.TeleportOut] = new(Clip("TeleportOut")),
        [SfxType.GravitationVawes] = new(Clip("GravityWave")),
        [SfxType.MirrorSpawn] = new(Clip("MirrorSpawn")),
        [SfxType.CookieMove] = new(Clip("CookieStep")),
        [SfxType.CookieEating] = new(Clip("CookieEaten")),
        [SfxType.BoxLeaves] = new(Clip("BoxLeaves")),
        [SfxType.PaintsColoring] = new(Clip("PaintSplash")),
        [SfxType.MailsSpreading] = new(Clip("PaperRustle")),
        [SfxType.BombIdle] = new(Clip("Fuse")),
        [SfxType.GiftSpawn] = new(Clip("GiftOpened")),
        [SfxType.HamsterIdle] = new(Clip("HamsterSqueak")),
        [SfxType.LevelScroll] = new(Clip("LevelScroll")),
    };

    /// <summary>
    /// Only actions with a sound are listed, and the action that carries it differs by kind: Cookie
    /// and Hamster sound on Tap, Polaroid on Damage, Mirror on Activation. Both crackers share one
    /// blast, and Lamp sounds like ColorBall.
    /// </summary>
    static Dictionary<ObjectType, Match3ObjectsSoundsSettings> Objects() => new()
    {
        [ObjectType.Object] = Sounds((ActionType.Tap, "PieceTap"), (ActionType.EndFalling, "PieceLand")),
        [ObjectType.Bomb] = Booster("Bomb"),
        [ObjectType.DoubleBomb] = Booster("DoubleBomb"),
        [ObjectType.HorizontalCracker] = Booster("LineBlast"),
        [ObjectType.VerticalCracker] = Booster("LineBlast"),
        [ObjectType.RocketBooster] = Booster("HomingRocket"),
        [ObjectType.ColorBall] = Booster("ColorBall"),
        [ObjectType.Lamp] = Booster("ColorBall"),
        [ObjectType.ToyRocket] = Sounds((ActionType.Tap, "ToyRocketFill"), (ActionType.Activation, "ToyRocketLaunch")),
        [ObjectType.Artifact] = Sounds((ActionType.EndFalling, "PieceLand")),
        [ObjectType.BigArtifact] = Sounds((ActionType.EndFalling, "SoftHit")),
        [ObjectType.Pillow] = Breakable("SoftHit", "SoftBurst"),
        [ObjectType.Shaving] = Breakable("ThreadsTear", "SoftBurst"),
        [ObjectType.Gift] = Sounds((ActionType.Activation, "PaperRustle"), (ActionType.Destroy, "SoftBurst"), (ActionType.EndFalling, "PieceLand")),
        [ObjectType.Gnome] = Breakable("StoneHit", "PotteryBreak"),
        [ObjectType.Cookie] = Sounds((ActionType.Tap, "CookieHit")),
        [ObjectType.Hamster] = Sounds((ActionType.Tap, "HamsterSqueak")),
        [ObjectType.Polaroid] = Sounds((ActionType.Damage, "CameraClick")),
        [ObjectType.Mirror] = Activated("MirrorBreak"),
        [ObjectType.Candle] = Sounds((ActionType.Damage, "CandleOut"), (ActionType.Destroy, "SoftBurst"), (ActionType.Regenerate, "CandleLit")),
        [ObjectType.Diamond] = Breakable("IceCrack", "IceBreak"),
        [ObjectType.HiddenMask] = Breakable("PaperRustle", "PaperRustle"),
        [ObjectType.DrawingsBox] = Activated("SheetKnock"),
        [ObjectType.PaintsBox] = Activated("JarKnock"),
        [ObjectType.MailBox] = Breakable("MailBoxOpen", "SoftBurst"),
        [ObjectType.Mail] = Sounds((ActionType.Tap, "PieceTap"), (ActionType.EndFalling, "PieceLand")),
    };

    /// <summary>
    /// Web and Oil use Spreading because they also sound when they are created during play; Carpet
    /// sounds only then. Grass passes one name twice, so damage and destruction sound the same.
    /// </summary>
    static Dictionary<ProtectionType, Match3ObjectsSoundsSettings> Protections() => new()
    {
        [ProtectionType.Chains] = Breakable("MetalHit", "MetalBreak"),
        [ProtectionType.Crate] = Breakable("WoodHit", "WoodBreak"),
        [ProtectionType.TarvoCrate] = Breakable("WoodHit", "WoodBreak"),
        [ProtectionType.Tile] = Breakable("StoneHit", "StoneBreak"),
        [ProtectionType.Ice] = Breakable("IceCrack", "IceBreak"),
        [ProtectionType.Safe] = Sounds((ActionType.Damage, "SafeOpen"), (ActionType.Destroy, "MetalBreak")),
        [ProtectionType.Web] = Spreading("Spread", "ThreadsTear"),
        [ProtectionType.Grass] = Breakable("GrassRustle", "GrassRustle"),
        [ProtectionType.Oil] = Spreading("OilSpread", "OilPop"),
        [ProtectionType.Carpet] = Sounds((ActionType.CreateInGame, "CarpetLaid")),
    };

    /// <summary>A pair of two different boosters has the sound of a merge; pairs of one kind share the value of that kind.</summary>
    static Dictionary<BoosterType, Match3ObjectsSoundsSettings> Boosters() =>
        Enum.GetValues<BoosterType>().Distinct().Where(type => type != BoosterType.None).ToDictionary(type => type, type => Activated(type switch
        {
            BoosterType.Target => "HomingRocket",
            BoosterType.DoubleHRockets or BoosterType.DoubleVRockets or BoosterType.DoubleDRockets => "RocketCross",
            BoosterType.BombedRocketsH or BoosterType.BombedRocketsV => "BombRockets",
            BoosterType.BigBomb => "DoubleBomb",
            BoosterType.Rainbow => "ColorBall",
            BoosterType.TotalDestroy => "DoubleColorBall",
            _ when type.HasFlag(BoosterType.Rainbow) => "ColorBallMerge",
            _ when type.HasFlag(BoosterType.Target) => "HomingCargo",
            _ => "BoosterMerge",
        }));

    static Match3ObjectsSoundsSettings Activated(string clip) => Sounds((ActionType.Activation, clip));

    /// <summary>
    /// Only the blast varies by kind. The other two names are common to all the kinds built here,
    /// and PieceLand is also the landing sound of an ordinary piece.
    /// </summary>
    static Match3ObjectsSoundsSettings Booster(string blast) =>
        Sounds((ActionType.CreateInGame, "BoosterMade"), (ActionType.Activation, blast), (ActionType.EndFalling, "PieceLand"));

    static Match3ObjectsSoundsSettings Breakable(string hit, string burst) => Sounds((ActionType.Damage, hit), (ActionType.Destroy, burst));

    /// <summary>
    /// Damage and Destroy share the removal clip, so it is set for a layer that loses health as
    /// well as for one that goes. Web, for example, maps CreateInGame to Spread and the other two
    /// actions to ThreadsTear.
    /// </summary>
    static Match3ObjectsSoundsSettings Spreading(string growth, string removal) =>
        Sounds((ActionType.CreateInGame, growth), (ActionType.Damage, removal), (ActionType.Destroy, removal));

    /// <summary>
    /// Every table keyed by action ends here, so this is the one place that decides what becomes of
    /// a missing clip. If an action is passed twice, the last clip found for it wins.
    /// </summary>
    static Match3ObjectsSoundsSettings Sounds(params (ActionType action, string clip)[] sounds)
    {
        var settings = new Match3ObjectsSoundsSettings();
        // An action whose clip isn't found gets no key at all, rather than a key with null. With
        // StoneHit present and StoneBreak missing, the settings hold Damage alone.
        foreach (var (action, name) in sounds)
            if (Clip(name) is { } clip)
                settings.audioClips[action] = clip;
        return settings;
    }

    /// <summary>
    /// Names are relative to the Sounds folder: "Win" is looked up as "Sounds/Win". Null is an
    /// expected result that a new caller has to handle.
    /// </summary>
    static SoundClip? Clip(string name) => Resources.Find<SoundClip>($"Sounds/{name}");
}
