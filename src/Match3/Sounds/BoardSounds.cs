using Engine;
using Engine.Sound;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3.Sounds;

/// <summary>Gives the packed clips to what is heard on a board. What has no clip yet stays silent.</summary>
public static class BoardSounds
{
    public static SoundsLibrary Build() => new()
    {
        Name = AssetName,
        objectsMatchSounds = [.. Enumerable.Range(1, 8).Select(step => Clip($"Match{step}")).OfType<SoundClip>()],
        levelsMusic = Clip("Match3Theme"),
        match3Win = Clip("Win"),
        match3Lose = Clip("Loss"),
        sfxs = new()
        {
            [SfxType.Swipe] = new(Clip("Swap")),
            [SfxType.CantSwipe] = new(Clip("SwapRefused")),
            [SfxType.PreGameBoosterAppear] = new(Clip("BoosterMade")),
            [SfxType.FinishBoosterAppear] = new(Clip("BoosterMade")),
        },
        objectsSoundsSettings = new()
        {
            [ObjectType.Bomb] = Booster("Bomb"),
            [ObjectType.DoubleBomb] = Booster("Bomb"),
            [ObjectType.HorizontalCracker] = Booster("LineBlast"),
            [ObjectType.VerticalCracker] = Booster("LineBlast"),
        },
    };

    static Match3ObjectsSoundsSettings Booster(string blast) => Sounds((ActionType.CreateInGame, "BoosterMade"), (ActionType.Activation, blast));

    static Match3ObjectsSoundsSettings Sounds(params (ActionType action, string clip)[] sounds)
    {
        var settings = new Match3ObjectsSoundsSettings();
        foreach (var (action, name) in sounds)
            if (Clip(name) is { } clip)
                settings.audioClips[action] = clip;
        return settings;
    }

    static SoundClip? Clip(string name) => Resources.Find<SoundClip>($"Sounds/{name}");
}
