using Engine.Sound;

namespace Quenlith;

/// <summary>Gives the audio manager one source for each mixer group.</summary>
static class AudioManagerTemplate
{
    internal static void Fill(AudioManager manager)
    {
        manager.FillMixerStuff();
        manager.musicSource1 = AddSource(manager, "Music1");
        manager.musicSource2 = AddSource(manager, "Music2");
        manager.sfxSource = AddSource(manager, "Sfx");
        manager.duckSource = AddSource(manager, "SfxDuck");
        manager.uiSfxSource = AddSource(manager, "UiSfx");
        manager.uiDuckSource = AddSource(manager, "UiDuck");
    }

    static SoundSource AddSource(AudioManager manager, string group)
    {
        var source = manager.Owner.AddChild(group).Add<SoundSource>();
        source.group = manager.mixer!.FindGroup(group);
        return source;
    }
}
