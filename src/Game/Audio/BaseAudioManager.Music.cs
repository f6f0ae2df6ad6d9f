using Engine;
using Engine.Sound;
using Modules.Logging;

namespace Quenlith;

/// <summary>Two sources take turns, so that one piece fades out while the next fades in.</summary>
public partial class BaseAudioManager
{
    const float LOWPASS_TIME = 0.4f;
    const string StoryMusicPath = "Audio/StoryMusic/";

    public SoundSource musicSource1 = null!;
    public SoundSource musicSource2 = null!;

    MixerSnapshot? music1Snapshot;
    MixerSnapshot? music2Snapshot;
    MixerSnapshot? music1LPSnapshot;
    MixerSnapshot? music2LPSnapshot;

    /// <summary>The first source is the one that was started last.</summary>
    bool activeFirstMusicSource;
    bool lowpass;
    float transitionTime = DEFAULT_TRANSITION_TIME;
    float currentMusicTime;

    /// <summary>The name of the music that was started last.</summary>
    public string? CurrentMusic { get; private set; }

    public bool IsMusicPlaying => musicSource1.IsPlaying || musicSource2.IsPlaying;

    /// <summary>Seconds in which one piece of music fades into the next.</summary>
    public float TransitionTime
    {
        get => transitionTime;
        set => transitionTime = value > 0 ? value : DEFAULT_TRANSITION_TIME;
    }

    SoundSource CurrentSource => activeFirstMusicSource ? musicSource1 : musicSource2;

    SoundSource IdleSource => activeFirstMusicSource ? musicSource2 : musicSource1;

    /// <summary>Lets the present music fade into another, or into silence.</summary>
    public void PlayMusic(SoundClip? clip, float? newTransitionTime = null)
    {
        IdleSource.clip = clip;
        IdleSource.Play();
        activeFirstMusicSource = !activeFirstMusicSource;
        MoveToCurrentSource(newTransitionTime ?? TransitionTime);
    }

    /// <summary>Plays on a source of one's own choice.</summary>
    public void PlayMusic(SoundClip? clip, SoundSource source, MixerSnapshot snapshot)
    {
        source.clip = clip;
        source.Play();
        snapshot.MoveTo(TransitionTime);
    }

    /// <summary>Plays one piece of music over and over.</summary>
    public void PlayTrack(SoundClip? clip)
    {
        LeavePlaylist();
        musicSource1.loop = musicSource2.loop = true;
        PlayMusic(clip);
    }

    /// <summary>Plays a story's music by its name.</summary>
    public void PlayStoryMusic(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return;

        CurrentMusic = name;
        var clip = Resources.Find<SoundClip>(StoryMusicPath + name);
        if (clip is null)
            CustomDebug.LogError($"Can't find clip named: {name}");
        PlayTrack(clip);
    }

    public void StopMusic()
    {
        MoveToCurrentSource(TransitionTime);
        LeavePlaylist();
        musicSource1.Stop();
        musicSource2.Stop();
    }

    /// <summary>Remembers where the music is, for <see cref="ApplyMusicTime"/>.</summary>
    public void StoreCurrentMusicTime() => currentMusicTime = CurrentSource.Position;

    /// <summary>The music that is started next begins where the remembered one was.</summary>
    public void ApplyMusicTime() => IdleSource.Position = currentMusicTime;

    public void ResetCurrentMusicTime() => currentMusicTime = 0;

    /// <summary>Muffles the music, or clears it up.</summary>
    public void Lowpass(bool enable)
    {
        if (lowpass == enable)
            return;

        lowpass = enable;
        MoveToCurrentSource(LOWPASS_TIME);
    }

    /// <summary>Returns to the present music, muffled or clear as it is now. The snapshot given makes no difference.</summary>
    public void Lowpass(MixerSnapshot snapshot) => MoveToCurrentSource(LOWPASS_TIME);

    void MoveToCurrentSource(float time)
    {
        var (clear, muffled) = activeFirstMusicSource ? (music1Snapshot, music1LPSnapshot) : (music2Snapshot, music2LPSnapshot);
        (lowpass ? muffled : clear)?.MoveTo(time);
    }
}
