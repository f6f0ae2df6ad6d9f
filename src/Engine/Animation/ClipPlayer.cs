namespace Engine.Animation;

/// <summary>Plays animation clips on its object.</summary>
public sealed class ClipPlayer : Component, IAnimated
{
    public List<AnimationClip> clips = [];

    /// <summary>What is played when no name is given.</summary>
    public AnimationClip? clip;

    /// <summary>Plays whenever the object is switched on.</summary>
    public bool autoPlay;

    /// <summary>Goes on while the game is paused.</summary>
    public bool isUnscaled;

    /// <summary>Below 0 it plays backwards, without calls.</summary>
    public float speed = 1;

    PlayingClip? playing;
    double time;

    /// <summary>True from the call that plays it until its end.</summary>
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

    /// <summary>Plays the present clip from the present time, which goes back to 0 when a clip has ended.</summary>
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

    /// <summary>Stops where it is.</summary>
    public void Stop()
    {
        time = Time;
        if (playing is not null)
            playing.IsOver = true;
        playing = null;
        IsPlaying = false;
    }

    public void Rewind() => Time = 0;

    /// <summary>Shows the present moment of the clip now.</summary>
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
        var present = playing;
        if (present?.Advance((isUnscaled ? Engine.Time.RealDelta : deltaTime) * speed) is null || present != playing)
            return;

        Stop();
        time = 0;
    }
}
