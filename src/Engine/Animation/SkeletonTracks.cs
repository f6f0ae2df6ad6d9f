namespace Engine.Animation;

/// <summary>
/// What a skeleton plays, by numbered tracks. Track 0 carries the main motion, higher ones add theirs to it.
/// An unknown name is told and changes nothing.
/// </summary>
public sealed class SkeletonTracks
{
    readonly SkeletonData data;
    readonly List<Track?> tracks = [];

    /// <summary>What has happened during an update, to be told after it.</summary>
    readonly Queue<SkeletonNotice> notices = new();

    /// <summary>The number of the track whose notice is being told, and whether a listener has replaced what that track plays.</summary>
    int tellingTrack = -1;
    bool isTellingTrackReplaced;

    internal SkeletonTracks(SkeletonData data) => this.data = data;

    /// <summary>The pace of all tracks.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds in which an animation grows out of the one before, unless its track is told otherwise.</summary>
    public float MixDuration { get; set; } = 0.1f;

    /// <summary>What a track plays now, or none.</summary>
    public Track? Current(int track) => track < tracks.Count ? tracks[track] : null;

    /// <summary>Plays an animation at once, in place of everything on the track.</summary>
    public Track Play(int track, string animation, bool loops) =>
        data.FindAnimation(animation) is { } found ? Start(track, new Track(found, loops, MixDuration)) : Unknown(animation);

    /// <summary>Plays an animation when everything on the track has ended; a loop ends with its present pass.</summary>
    public Track Queue(int track, string animation, bool loops) =>
        data.FindAnimation(animation) is { } found ? Follow(track, new Track(found, loops, MixDuration)) : Unknown(animation);

    /// <summary>Brings the track to rest.</summary>
    public Track Rest(int track, float mixDuration) => Start(track, new Track(null, false, mixDuration));

    /// <summary>Brings the track to rest when everything on it has ended.</summary>
    public Track QueueRest(int track, float mixDuration) => Follow(track, new Track(null, false, mixDuration));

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
                PassOn(i, track);
                left = rest;
            }
        }
    }

    /// <summary>
    /// The next notice to tell. Once a listener has replaced the track that it heard from, the rest of that track's notices are
    /// dropped: with shorter steps they would never have come about.
    /// </summary>
    internal bool TryTakeNotice(out SkeletonNotice notice)
    {
        while (notices.TryDequeue(out notice))
        {
            if (notice.Track.number != tellingTrack)
                isTellingTrackReplaced = false;
            tellingTrack = notice.Track.number;
            if (!notice.IsVoid && !isTellingTrackReplaced)
                return true;
        }

        tellingTrack = -1;
        return false;
    }

    internal void Pose(SkeletonPose pose)
    {
        pose.Rest();
        foreach (var track in tracks)
            track?.AddTo(pose, 1);
    }

    void PassOn(int index, Track track)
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

    Track Follow(int index, Track track)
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
        isTellingTrackReplaced |= index == tellingTrack;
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
