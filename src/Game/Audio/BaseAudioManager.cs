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

    readonly GroupVolume master, bgm, sfx, uiSfx;

    PlayMode mode = PlayMode.Silence;

    /// <summary>The music's volume from before the window lost the focus; none while it has it.</summary>
    float? volumeOnFocusLost;

    bool wasFocusEverLost;
    Tween? volumeSequence;

    public BaseAudioManager()
    {
        master = new GroupVolume(this, "Master");
        bgm = new GroupVolume(this, "Bgm");
        sfx = new GroupVolume(this, "Sfx");
        uiSfx = new GroupVolume(this, "UiSfx");
    }

    [Flags]
    public enum PlayMode : byte
    {
        Silence = 0,
        PlayingMusic = 1,
        PlaylistActive = 2,
        NeedMusicSwitch = 3,
    }

    public float MasterVolume { get => master.Value; set => master.Value = value; }

    /// <summary>The music's.</summary>
    public float BgmVolume { get => bgm.Value; set => bgm.Value = value; }

    public float SfxVolume { get => sfx.Value; set => sfx.Value = value; }

    /// <summary>That of the interface's sounds.</summary>
    public float UiSfxVolume { get => uiSfx.Value; set => uiSfx.Value = value; }

    public virtual bool MuteSfx { get => sfx.IsMuted; set => sfx.IsMuted = uiSfx.IsMuted = value; }

    public virtual bool MuteMusic
    {
        get => bgm.IsMuted;
        set
        {
            mode = value ? mode & ~PlayMode.PlayingMusic : mode | PlayMode.PlayingMusic;
            bgm.IsMuted = value;
        }
    }

    /// <summary>
    /// Takes the music to another volume in so many real seconds. A change under way stops where it is; once the focus has been
    /// lost, it jumps to its end instead.
    /// </summary>
    public void ChangeMusicVolume(float volume, float time)
    {
        if (volumeOnFocusLost is not null)
        {
            volumeOnFocusLost = volume;
            return;
        }

        volumeSequence?.Kill(complete: wasFocusEverLost);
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

    /// <summary>Sets the mixer and its snapshots up again, as for a new template.</summary>
    public void Reset() => FillMixerStuff();

    /// <summary>Music pauses while the player is elsewhere, and comes back softly.</summary>
    protected override void OnFocus(bool hasFocus)
    {
        if (!hasFocus)
        {
            wasFocusEverLost = true;
            StopChangeMusicVolume();
            volumeOnFocusLost ??= bgm.Wanted;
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
}
