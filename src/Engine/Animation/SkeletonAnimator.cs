using Engine.Formats;

namespace Engine.Animation;

/// <summary>Animates the skeleton that its sibling <see cref="SkeletonRenderer"/> draws. Also runs without a window.</summary>
[Requires(typeof(SkeletonRenderer))]
[Single]
public sealed class SkeletonAnimator : Component, IAnimated
{
    static readonly SkeletonData emptyData = new(new SkeletonRecord());

    [Stored] SkeletonData? data;

    /// <summary>The initial animation and skin; empty for none.</summary>
    public string startAnimation = "";
    public string startSkin = "";
    public bool loops = true;
    public float timeScale = 1;

    Skeleton? skeleton;
    SkeletonTracks? tracks;
    SkeletonRenderer? renderer;

    /// <summary>Raised when an animation or one of its loops ends, but not for one that was replaced earlier.</summary>
    public event Action<Track>? Completed;

    /// <summary>Raised when an animation reaches one of its events.</summary>
    public event Action<Track, SkeletonEventRecord>? EventRaised;

    /// <summary>Raised when the bones have been posed for this frame.</summary>
    public event Action? BonesUpdated;

    /// <summary>The skeleton data. Setting it resets the skeleton and its tracks.</summary>
    public SkeletonData? Data
    {
        get => data;
        set
        {
            data = value;
            skeleton = null;
            tracks = null;
            Redraw();
        }
    }

    /// <summary>The skeleton instance; an empty one while there is no data.</summary>
    public Skeleton Skeleton
    {
        get
        {
            if (skeleton is null)
                Reset();
            return skeleton!;
        }
    }

    public SkeletonTracks Tracks
    {
        get
        {
            if (tracks is null)
                Reset();
            return tracks!;
        }
    }

    /// <summary>The name of the animation on track 0, or an empty string.</summary>
    public string AnimationName => Tracks.Current(0)?.Name ?? "";

    AnimationStage IAnimated.Stage => AnimationStage.Skeletons;

    /// <summary>Recreates the skeleton and its tracks. Event subscriptions are kept.</summary>
    public void Reset()
    {
        skeleton = new Skeleton(data ?? emptyData);
        tracks = new SkeletonTracks(skeleton.Data);
        if (startSkin.Length > 0)
            skeleton.SetSkin(startSkin);
        if (startAnimation.Length > 0)
            tracks.Play(0, startAnimation, loops);
        Apply();
    }

    /// <summary>Applies the tracks' pose immediately instead of in the next frame.</summary>
    public void Apply()
    {
        Tracks.Pose(Skeleton.pose);
        Skeleton.InvalidateBones();
        Redraw();
        Listeners.Call(BonesUpdated, this, static listener => listener());
    }

    /// <summary>Advances by some seconds, then raises the events that were passed.</summary>
    public void Advance(float seconds)
    {
        var playing = Tracks;
        playing.Advance(seconds * timeScale);
        Apply();
        while (playing == tracks && playing.TryTakeNotice(out var notice))
            Raise(notice);
    }

    void IAnimated.Animate(float deltaTime) => Advance(deltaTime);

    void Redraw() => (renderer ??= Owner?.Find<SkeletonRenderer>())?.Redraw();

    void Raise(SkeletonNotice notice)
    {
        if (notice.Event is null)
            Listeners.Call(Completed, this, notice, static (listener, notice) => listener(notice.Track));
        else
            Listeners.Call(EventRaised, this, notice, static (listener, notice) => listener(notice.Track, notice.Event!));
    }
}
