namespace Engine.Animation;

/// <summary>Plays animation clips on its object.</summary>
public sealed class ClipPlayer : Component, IAnimated
{
    public List<AnimationClip> clips = [];

    /// <summary>The clip that is played when no name is given.</summary>
    public AnimationClip? clip;

    /// <summary>Whether it plays whenever it is enabled.</summary>
    public bool autoPlay;

    /// <summary>Whether it uses unscaled time, and so runs while the game is paused.</summary>
    public bool isUnscaled;

    /// <summary>The playback speed. A negative one plays backwards and fires no events.</summary>
    public float speed = 1;

    PlayingClip? playing;
    double time;

    /// <summary>True from the Play call until the clip ends or is stopped.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds from the start of the clip. Can be set before it is played.</summary>
    public float Time
    {
        get => (float)(playing?.Time ?? time);
        set
        {
            time = value;
            if (playing is not null)
                playing.Time = value;
        }
    }

    /// <summary>The length of the clip that would play now.</summary>
    public float Length => clip?.Duration ?? 0;

    AnimationStage IAnimated.Stage => AnimationStage.Animators;

    /// <summary>Plays the current clip from <see cref="Time"/>, which resets to 0 when a clip ends.</summary>
    public void Play()
    {
        if (clip is null)
            return;

        Stop();
        playing = new PlayingClip(Owner, clip) { Time = time };
        IsPlaying = true;
    }

    /// <summary>Plays the clip of that name from its start; an unknown one is logged and changes nothing.</summary>
    public void Play(string name)
    {
        if (clips.Find(clip => clip.Name == name) is not { } found)
        {
            Log.Error($"{this} has no clip '{name}'.");
            return;
        }

        clip = found;
        Time = 0;
        Play();
    }

    /// <summary>Stops playback and keeps the current time.</summary>
    public void Stop()
    {
        time = Time;
        if (playing is not null)
            playing.IsOver = true;
        playing = null;
        IsPlaying = false;
    }

    public void Rewind() => Time = 0;

    /// <summary>Applies the clip's values at the current time immediately.</summary>
    public void Sample()
    {
        if (playing is null && clip is not null)
            new PlayingClip(Owner, clip) { Time = time }.Sample();
        playing?.Sample();
    }

    protected override void OnEnabled()
    {
        if (autoPlay)
            Play();
    }

    void IAnimated.Animate(float deltaTime)
    {
        var current = playing;
        if (current?.Advance((isUnscaled ? Engine.Time.RealDelta : deltaTime) * speed) is null || current != playing)
            return;

        Stop();
        time = 0;
    }
}
