using Engine;
using Engine.Sound;

namespace Modules.Match3.Sounds;

/// <summary>Maps what happens on a board to clips. It plays nothing itself; the host does.</summary>
public sealed class SoundsLibrary : Asset
{
    public const string AssetName = "SoundsLibrary";

    static readonly Static<SoundsLibrary?> library = new(() => null);

    public Dictionary<ObjectType, Match3ObjectsSoundsSettings> objectsSoundsSettings = [];
    public Dictionary<ProtectionType, Match3ObjectsSoundsSettings> protectionSoundsSettings = [];
    public Dictionary<BoosterType, Match3ObjectsSoundsSettings> boostersSoundsSettings = [];
    public Dictionary<InLevelBoosterType, Match3ObjectsSoundsSettings> inLevelBoostersSoundsSettings = [];
    public Dictionary<WallType, Match3ObjectsSoundsSettings> wallsSoundsSettings = [];
    public Dictionary<SfxType, Match3SoundsSettings> sfxs = [];

    /// <summary>The sound of a match by the step of its combo.</summary>
    public List<SoundClip> objectsMatchSounds = [];

    public SoundClip? levelsMusic;
    public SoundClip? match3Win;
    public SoundClip? match3Lose;

    /// <summary>What a thing on the board does.</summary>
    public enum ActionType
    {
        None = 0,
        CreateOnStart = 1,
        CreateInGame = 2,
        Destroy = 3,
        Tap = 4,
        Activation = 5,
        Damage = 6,
        Regenerate = 7,
        EndFalling = 8,
    }

    /// <summary>The sound effects that belong to no kind of object.</summary>
    public enum SfxType
    {
        None = 0,
        Swipe = 1,
        CantSwipe = 2,
        MatchCombo = 3,
        PreGameBoosterAppear = 4,
        FinishBoosterAppear = 5,
        TurnsEnd = 6,
        Reshuffle = 7,
        SmallTargetStart = 8,
        SmallTargetFly = 9,
        SmallTargetReached = 10,
        BigTargetStart = 11,
        BigTargetFly = 12,
        BigTargetReached = 13,
        InGameBoosterSelect = 14,
        InGameBoosterDeselect = 15,
        AllPolaroidsDestroy = 16,
        TeleportIn = 17,
        TeleportOut = 18,
        GravitationVawes = 19,
        MirrorSpawn = 20,
        CookieMove = 21,
        CookieEating = 22,
        PaintsColoring = 23,
        MailsSpreading = 24,
        BombIdle = 25,
        GiftSpawn = 26,
        HamsterIdle = 27,
        LevelScroll = 28,
        BoxLeaves = 29,
    }

    public static SoundsLibrary Library =>
        library.Value ??= Resources.Load<SoundsLibrary>(AssetName) ?? throw new InvalidOperationException($"There is no {AssetName}.");

    public SoundClip? LevelsMusic => levelsMusic;

    public SoundClip? Match3Win => match3Win;

    public SoundClip? Match3Lose => match3Lose;

    public Match3ObjectsSoundsSettings this[ObjectType type] => objectsSoundsSettings.GetValueOrDefault(type) ?? new();

    public Match3ObjectsSoundsSettings this[ProtectionType type] => protectionSoundsSettings.GetValueOrDefault(type) ?? new();

    public Match3ObjectsSoundsSettings this[BoosterType type] => boostersSoundsSettings.GetValueOrDefault(type) ?? new();

    public Match3ObjectsSoundsSettings this[InLevelBoosterType type] => inLevelBoostersSoundsSettings.GetValueOrDefault(type) ?? new();

    public Match3ObjectsSoundsSettings this[WallType type] => wallsSoundsSettings.GetValueOrDefault(type) ?? new();

    public SoundClip? this[SfxType type, object? data] => sfxs.GetValueOrDefault(type)?.GetClip(data);

    /// <summary>The match sound of a step; the nearest one for steps beyond the list.</summary>
    public SoundClip? this[int combo] =>
        objectsMatchSounds.Count == 0 ? null : objectsMatchSounds[Math.Clamp(combo, 0, objectsMatchSounds.Count - 1)];
}
