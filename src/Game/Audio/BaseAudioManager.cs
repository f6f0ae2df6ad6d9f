using Engine;
using Engine.Sound;
using Engine.Tweens;
using Modules.Logging;

namespace Quenlith;

/// <summary>
/// Plays music and sounds through a mixer: one piece of music fades into the next, and sounds lie beside it. Volumes go from
/// 0 to 1; at 0.8 everything is as loud as it was recorded.
/// </summary>
public partial class BaseAudioManager : Component
{
    public const float DEFAULT_TRANSITION_TIME = 1.5f;
    public const float DEFAULT_AUDIO_VOLUME = 0.8f;

    const string MixerName = "AudioMixer";

    /// <summary>That of the resources, unless another is given.</summary>
    public Mixer? mixer;

    // What volumes are to be once nothing is muted.
    float cachedBgmVolume = DEFAULT_AUDIO_VOLUME;
    float cachedSfxVolume = DEFAULT_AUDIO_VOLUME;
    float cachedUiSfxVolume = DEFAULT_AUDIO_VOLUME;

    PlayMode mode = PlayMode.Silence;
    bool muteMusic;
    bool muteSfx;

    /// <summary>The music's volume from before the window lost the focus; none while it has it.</summary>
    float? volumeOnFocusLost;

    Tween? volumeSequence;

    [Flags]
    public enum PlayMode : byte
    {
        Silence = 0,
        PlayingMusic = 1,
        PlaylistActive = 2,
        NeedMusicSwitch = 3,
    }

    public float MasterVolume { get => Read("Master"); set => Write("Master", value); }

    /// <summary>The music's. While it is muted, a new value waits for its return.</summary>
    public float BgmVolume
    {
        get => Read("Bgm");
        set
        {
            cachedBgmVolume = value;
            if (!MuteMusic)
                Write("Bgm", value);
        }
    }

    public float SfxVolume
    {
        get => Read("Sfx");
        set
        {
            cachedSfxVolume = value;
            if (!MuteSfx)
                Write("Sfx", value);
        }
    }

    /// <summary>That of the interface's sounds.</summary>
    public float UiSfxVolume
    {
        get => Read("UiSfx");
        set
        {
            cachedUiSfxVolume = value;
            if (!MuteSfx)
                Write("UiSfx", value);
        }
    }

    public virtual bool MuteSfx
    {
        get => muteSfx;
        set
        {
            Write("Sfx", value ? 0 : cachedSfxVolume);
            Write("UiSfx", value ? 0 : cachedUiSfxVolume);
            muteSfx = value;
        }
    }

    public virtual bool MuteMusic
    {
        get => muteMusic;
        set
        {
            mode = value ? mode & ~PlayMode.PlayingMusic : mode | PlayMode.PlayingMusic;
            Write("Bgm", value ? 0 : cachedBgmVolume);
            muteMusic = value;
        }
    }

    /// <summary>Takes the music to another volume in so many real seconds, from where it is now.</summary>
    public void ChangeMusicVolume(float volume, float time)
    {
        if (volumeOnFocusLost is not null)
        {
            volumeOnFocusLost = volume;
            return;
        }

        volumeSequence?.Kill();
        volumeSequence = Tween.To(() => BgmVolume, value => BgmVolume = value, volume, time).Unscaled();
    }

    /// <summary>Brings a change of the music's volume to its end at once.</summary>
    public void StopChangeMusicVolume() => volumeSequence?.Kill(complete: true);

    /// <summary>Finds the mixer and the places in it that music moves between.</summary>
    public void FillMixerStuff()
    {
        mixer ??= Resources.Find<Mixer>(MixerName);
        if (mixer is null)
            CustomDebug.LogWarning("Can't find AudioMixer in the project!");

        music1Snapshot = mixer?.FindSnapshot("Music1");
        music2Snapshot = mixer?.FindSnapshot("Music2");
        music1LPSnapshot = mixer?.FindSnapshot("Music1Lowpass");
        music2LPSnapshot = mixer?.FindSnapshot("Music2Lowpass");
    }

    /// <summary>Music pauses while the player is elsewhere, and comes back softly.</summary>
    protected override void OnFocus(bool hasFocus)
    {
        if (!hasFocus)
        {
            StopChangeMusicVolume();
            volumeOnFocusLost ??= cachedBgmVolume;
            BgmVolume = 0;
            musicSource1.Pause();
            musicSource2.Pause();
        }
        else if (volumeOnFocusLost is { } volume)
        {
            volumeOnFocusLost = null;
            musicSource1.Resume();
            musicSource2.Resume();
            ChangeMusicVolume(volume, DEFAULT_TRANSITION_TIME);
        }
    }

    float Read(string group) => ((mixer?.FindGroup(group)?.Volume ?? MixerGroup.Silence) + 80) * 0.01f;

    void Write(string group, float volume) => mixer?.FindGroup(group)?.Volume = Math.Clamp(volume, 0, 1) * 100 - 80;
}
