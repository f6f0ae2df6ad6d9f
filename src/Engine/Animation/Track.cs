namespace Engine.Animation;

/// <summary>One playback of an animation, current or queued.</summary>
public sealed class Track
{
    /// <summary>The animation that it is cross-fading from.</summary>
    internal Track? previous;

    /// <summary>The animation queued to start at its end, or at the end of its current loop.</summary>
    internal Track? next;
    internal bool isReplaced;

    /// <summary>The index of the track that plays it.</summary>
    internal int number;

    double time;
    double mixed;
    int nextEvent;

    /// <summary>A placeholder that belongs to no skeleton.</summary>
    public Track() { }

    internal Track(SkeletonAnimation? animation, bool loops, float mixDuration)
    {
        Animation = animation;
        Loops = loops;
        MixDuration = mixDuration;
    }

    /// <summary>Null fades out to the setup pose.</summary>
    public SkeletonAnimation? Animation { get; }

    public string Name => Animation?.Name ?? "";

    public bool Loops { get; }

    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds of the cross-fade from the previous animation.</summary>
    public float MixDuration { get; set; }

    /// <summary>Whether it has reached its end. Unless it loops, it holds its last frame.</summary>
    public bool IsComplete { get; private set; }

    /// <summary>Advances. Returns the leftover seconds when the next queued animation should start, otherwise null.</summary>
    internal double? Advance(double seconds, Queue<SkeletonNotice>? notices)
    {
        mixed += seconds;
        previous?.Advance(seconds, null);
        if (mixed >= MixDuration)
            previous = null;
        if (Animation is null)
            return mixed >= MixDuration ? Math.Min(mixed - MixDuration, seconds) : null;

        var rest = seconds * TimeScale;
        while (!IsComplete || Loops)
        {
            var step = Math.Min(rest, Animation.Duration - time);
            time += step;
            rest -= step;
            Report(notices);
            if (time < Animation.Duration - GameLoop.Tolerance)
                return null;

            IsComplete = true;
            notices?.Enqueue(new SkeletonNotice(this, null));
            if (next is not null || !Loops || Animation.Duration <= GameLoop.Tolerance)
                break;

            time = 0;
            nextEvent = 0;
        }

        return next is null ? null : TimeScale > 0 ? rest / TimeScale : 0;
    }

    /// <summary>Adds its weighted contribution to a pose, and that of the animation it is fading from.</summary>
    internal void AddTo(SkeletonPose pose, float weight)
    {
        var share = previous is null || mixed >= MixDuration ? 1 : PoseKeys.Share(pose.MixEase, (float)(mixed / MixDuration));
        if (share < 1)
            previous!.AddTo(pose, weight * (1 - share));
        if (share > 0)
            Animation?.AddTo(pose, (float)time, weight * share);
    }

    void Report(Queue<SkeletonNotice>? notices)
    {
        var events = Animation!.Events;
        for (; nextEvent < events.Length && events[nextEvent].time <= time + GameLoop.Tolerance; nextEvent++)
            notices?.Enqueue(new SkeletonNotice(this, events[nextEvent]));
    }
}
