/*
 * Turns sound clips into recordings by running them through the engine's own source and mixer, so
 * tests can examine what a player would hear. The packed sounds are found through the content
 * index and played on first use.
 */
using Content.Sound.Mixing;
using Engine;
using Engine.Formats;
using Engine.Sound;
using Engine.Storage;

namespace Content.Tests.Sound;

/// <summary>Hears sounds as the game plays them: decoded and mixed.</summary>
static class Speaker
{
    static readonly Lazy<Dictionary<string, Recording>> packed = new(() =>
    {
        var folder = Repository.Sources.PathOf("packed");
        var index = StoredText.Read<ContentIndex>(File.ReadAllText(Path.Combine(folder, ContentIndex.FileName)));
        // The key is the file name without its folder, so two sounds of the same name in different
        // folders would throw here.
        return index.sounds.Where(sound => sound.path.StartsWith("Sounds/"))
            .ToDictionary(sound => Path.GetFileName(sound.path), sound => Play(new SoundClip(folder, sound), sound.samples));
    });

    /// <summary>The game's own sounds by name, as the build has packed them.</summary>
    public static Dictionary<string, Recording> Packed => packed.Value;

    /// <summary>Plays a clip in a loop.</summary>
    public static Recording Play(SoundClip clip, int length)
    {
        // Playing starts a game of its own from reset global state, so it ends whatever a test had
        // set up before and must not run in parallel.
        StaticState.Reset();
        Scenes.Register("Main", () => { });
        GameLoop.Start("Main");
        clip.Prepare();
        var source = new SceneObject("Speaker").Add<SoundSource>();
        source.clip = clip;
        source.loop = true;
        source.Play();

        var samples = new short[2 * length];
        Mixer.Main.Render(samples);
        var heard = new Recording(length);
        // The mixer writes left and right in turn: frame 3 is found at samples 6 and 7.
        for (var i = 0; i < length; i++)
            (heard.Left[i], heard.Right[i]) = (samples[2 * i] / 32767f, samples[2 * i + 1] / 32767f);
        return heard;
    }
}
