using Engine;
using Engine.Sound;

namespace Quenlith;

/// <summary>Sounds and voices. Those played with a fade lower the music while they sound.</summary>
public partial class BaseAudioManager
{
    public SoundSource sfxSource = null!;

    /// <summary>For sounds that lower the music, and for voices.</summary>
    public SoundSource duckSource = null!;

    /// <summary>For sounds of the interface.</summary>
    public SoundSource uiSfxSource = null!;
    public SoundSource uiDuckSource = null!;

    readonly List<SoundClip> activeSfx = [];

    /// <summary>The sounds that can be heard now.</summary>
    public IReadOnlyList<SoundClip> ActiveSfx => activeSfx;

    public void PlaySfx(SoundClip? clip, bool fade = false) => PlayOnce(clip, fade ? duckSource : sfxSource);

    public void PlaySfx(string path, bool fade = false)
    {
        if (!MuteSfx)
            PlaySfx(GetClip(path), fade);
    }

    public void PlayUiSfx(SoundClip? clip, bool fade = false) => PlayOnce(clip, fade ? uiDuckSource : uiSfxSource);

    public void PlayUiSfx(string path, bool fade = false)
    {
        if (!MuteSfx)
            PlayUiSfx(GetClip(path), fade);
    }

    public void PlayVoice(SoundClip? clip, float delay = 0)
    {
        duckSource.clip = clip;
        duckSource.Play(Math.Max(delay, 0));
    }

    public void PlayVoice(string path) => PlayVoice(GetClip(path));

    public void StopVoice() => duckSource.Stop();

    /// <summary>The clip of a name. Whoever knows names overrides it.</summary>
    protected virtual SoundClip? GetClip(string path) => null;

    void PlayOnce(SoundClip? clip, SoundSource source)
    {
        if (MuteSfx || clip is null)
            return;

        source.PlayOnce(clip);
        StartRoutine(KeepInList(clip));
    }

    IEnumerator<Wait> KeepInList(SoundClip clip)
    {
        activeSfx.Add(clip);
        yield return Wait.For(clip.Length);
        activeSfx.Remove(clip);
    }
}
