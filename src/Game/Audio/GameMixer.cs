using Engine;
using Engine.Sound;

namespace Quenlith;

/// <summary>
/// Builds the mixer groups: "Bgm" for music, "Sfx" for sounds, "UiSfx" for interface sounds. The music is ducked while one of
/// the two "Duck" groups plays.
/// </summary>
static class GameMixer
{
    const float DuckingDecibels = 8;
    const float MuffledHertz = 900;

    /// <summary>From here on a cascade's many sounds are held back, so that a level is hardly louder than a story.</summary>
    const float LoudestCascade = -20;
    const float CascadeRatio = 3;

    [ResourceBuilder("AudioMixer")]
    internal static Mixer Build()
    {
        var mixer = Mixer.Main;
        var sfx = mixer.AddGroup("Sfx");
        sfx.Compress(LoudestCascade, CascadeRatio);
        var sfxDuck = mixer.AddGroup("SfxDuck", sfx);
        var uiDuck = mixer.AddGroup("UiDuck", mixer.AddGroup("UiSfx"));
        var bgm = mixer.AddGroup("Bgm");
        bgm.DuckUnder(sfxDuck, DuckingDecibels);
        var music1 = mixer.AddGroup("Music1", bgm);
        var music2 = mixer.AddGroup("Music2", bgm);
        music1.DuckUnder(uiDuck, DuckingDecibels);
        music2.DuckUnder(uiDuck, DuckingDecibels);

        AddSnapshots("Music1", music1, music2);
        AddSnapshots("Music2", music2, music1);

        // The first track plays on source 1, so it fades in from this snapshot.
        mixer.FindSnapshot("Music2")!.MoveTo(0);
        return mixer;
    }

    /// <summary>Adds the two snapshots in which one music source is heard: without and with the low-pass filter.</summary>
    static void AddSnapshots(string name, MixerGroup heard, MixerGroup silent)
    {
        Mixer.Main.AddSnapshot(name).With(heard, 1).With(silent, 0);
        Mixer.Main.AddSnapshot(name + "Lowpass").With(heard, 1, MuffledHertz).With(silent, 0, MuffledHertz);
    }
}
