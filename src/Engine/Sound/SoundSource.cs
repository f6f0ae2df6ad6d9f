namespace Engine.Sound;

/// <summary>
/// Plays one main clip, which can be paused, looped and sought, and any number of one-shot clips. It is silent while its object is
/// inactive.
/// </summary>
public sealed class SoundSource : Component
{
    public SoundClip? clip;

    /// <summary>Its mixer group; null for the master.</summary>
    public MixerGroup? group;

    public bool loop;

    /// <summary>A factor, from 0 to 1.</summary>
    public float volume = 1;

    /// <summary>How fast, and with it how high, clips are played.</summary>
    public float pitch = 1;

    /// <summary>Starts whenever it is enabled.</summary>
    public bool autoPlay;

    Voice? voice;
    float chosenPosition;
    int chosenUntil = -1;

    /// <summary>The clip sounds, or is about to after its delay.</summary>
    public bool IsPlaying => voice is { isOver: false, isPaused: false };

    /// <summary>
    /// Seconds from the clip's start. Written while silent, or in the frame of the next start, it is where that start
    /// begins, also with a clip chosen after it.
    /// </summary>
    public float Position
    {
        get => IsSilent ? ChosenPosition : voice!.Position;
        set
        {
            chosenPosition = Math.Max(0, value);
            chosenUntil = IsSilent ? int.MaxValue : Time.Frame;
            if (!IsSilent)
                Begin(new Voice(this, voice!.clip, 1, chosenPosition) { isPaused = voice.isPaused });
        }
    }

    bool IsSilent => voice is null or { isOver: true };

    float ChosenPosition => Time.Frame <= chosenUntil ? chosenPosition : 0;

    /// <summary>Starts the clip, from its beginning unless a position was chosen.</summary>
    public void Play(float delay = 0)
    {
        Begin(clip is not null && IsActive ? new Voice(this, clip, 1, ChosenPosition, delay) : null);
        chosenUntil = -1;
    }

    /// <summary>Plays another clip once, whatever else sounds here.</summary>
    public void PlayOnce(SoundClip other, float itsVolume = 1)
    {
        if (IsActive)
            Mixer.Main.Replace(null, new Voice(this, other, itsVolume));
    }

    public void Pause() => voice?.isPaused = true;

    public void Resume() => voice?.isPaused = false;

    /// <summary>Stops the main clip and all one-shot clips.</summary>
    public void Stop()
    {
        Mixer.Main.Stop(this);
        voice = null;
    }

    internal bool IsMain(Voice other) => voice == other;

    protected override void OnEnabled()
    {
        if (autoPlay)
            Play();
    }

    protected override void OnDisabled() => Stop();

    void Begin(Voice? next)
    {
        var old = voice;
        voice = next;
        Mixer.Main.Replace(old, next);
    }
}
