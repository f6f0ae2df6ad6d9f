namespace Engine.Animation;

/// <summary>
/// The animation tracks of a skeleton. Track 0 plays the main animation, and higher ones are added to it. An unknown animation name is
/// logged and changes nothing.
/// </summary>
public sealed class SkeletonTracks
{
    readonly SkeletonData data;
    readonly List<Track?> tracks = [];

    /// <summary>Notifications collected during an update and raised after it.</summary>
    readonly Queue<SkeletonNotice> notices = new();

    /// <summary>The track whose notification is being raised, and whether a handler has replaced its animation.</summary>
    int notifyingTrack = -1;
    bool isNotifyingTrackReplaced;

    internal SkeletonTracks(SkeletonData data) => this.data = data;

    /// <summary>The playback speed of all tracks.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The default cross-fade between two animations, in seconds.</summary>
    public float MixDuration { get; set; } = 0.1f;

    /// <summary>What a track plays now, or null.</summary>
    public Track? Current(int track) => track < tracks.Count ? tracks[track] : null;

    /// <summary>Plays an animation immediately, replacing the track's current and queued ones.</summary>
    public Track Play(int track, string animation, bool loops) =>
        data.FindAnimation(animation) is { } found ? Start(track, new Track(found, loops, MixDuration)) : Unknown(animation);

    /// <summary>Queues an animation after the track's last one, or after the current pass of a loop.</summary>
    public Track Queue(int track, string animation, bool loops) =>
        data.FindAnimation(animation) is { } found ? Enqueue(track, new Track(found, loops, MixDuration)) : Unknown(animation);

    /// <summary>Fades the track out to the setup pose.</summary>
    public Track Rest(int track, float mixDuration) => Start(track, new Track(null, false, mixDuration));

    /// <summary>Fades the track out to the setup pose after its queued animations.</summary>
    public Track QueueRest(int track, float mixDuration) => Enqueue(track, new Track(null, false, mixDuration));

    /// <summary>Stops a track at once.</summary>
    public void Clear(int track)
    {
        if (track >= tracks.Count)
            return;

        Replace(track);
        tracks[track] = null;
    }

    public void Clear()
    {
        for (var i = 0; i < tracks.Count; i++)
            Clear(i);
    }

    internal void Advance(float seconds)
    {
        for (var i = 0; i < tracks.Count; i++)
        {
            double left = seconds * TimeScale;
            while (tracks[i] is { } track && track.Advance(left, notices) is { } rest)
            {
                StartNext(i, track);
                left = rest;
            }
        }
    }

    /// <summary>
    /// The next notification to raise. Once a handler has replaced its track's animation, that track's remaining notifications are
    /// dropped: with shorter steps they would never have occurred.
    /// </summary>
    internal bool TryTakeNotice(out SkeletonNotice notice)
    {
        while (notices.TryDequeue(out notice))
        {
            if (notice.Track.number != notifyingTrack)
                isNotifyingTrackReplaced = false;
            notifyingTrack = notice.Track.number;
            if (!notice.IsVoid && !isNotifyingTrackReplaced)
                return true;
        }

        notifyingTrack = -1;
        return false;
    }

    internal void Pose(SkeletonPose pose)
    {
        pose.Rest();
        foreach (var track in tracks)
            track?.AddTo(pose, 1);
    }

    void StartNext(int index, Track track)
    {
        tracks[index] = track.next;
        if (track.next is not null)
            track.next.previous = track;
        track.next = null;
    }

    Track Start(int index, Track track)
    {
        while (tracks.Count <= index)
            tracks.Add(null);

        track.number = index;
        track.previous = tracks[index];
        Replace(index);
        return tracks[index] = track;
    }

    Track Enqueue(int index, Track track)
    {
        if (Current(index) is not { } last)
            return Start(index, track);

        while (last.next is not null)
            last = last.next;
        track.number = index;
        return last.next = track;
    }

    void Replace(int index)
    {
        isNotifyingTrackReplaced |= index == notifyingTrack;
        for (var track = tracks[index]; track is not null; track = track.next)
            track.isReplaced = true;
        if (tracks[index] is { } current)
            current.next = null;
    }

    Track Unknown(string animation)
    {
        Log.Error($"{data} has no animation '{animation}'.");
        return new Track();
    }
}
